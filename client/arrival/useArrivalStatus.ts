import { queryOptions, useQuery } from '@tanstack/react-query';

import { arrivalIsActive } from '@/core/domain/arrivalIsActive';
import { api } from '@/core/api/backend';
import { toApiError } from '@/core/domain/errors';

import { INFO_KEY, writeArrival, type CurrentArrival } from './arrivalQueries';
import { arrivalIsShown, arrivalPollMs } from './arrivalStatus';

const isGone = (error: unknown) => toApiError(error).code === 'NOT_FOUND';

const arrivalStatus = (id: string | null, guestKey: string | null) =>
  queryOptions({
    queryKey: ['arrival-status', id, guestKey],
    queryFn: async ({ client }) => {
      if (!id) return null;
      try {
        const answer = await api.salon.arrivalStatus(id, guestKey);
        await writeArrival(client, id, arrivalIsShown(answer.status) ? answer : null);
        return answer;
      } catch (error) {
        if (isGone(error)) {
          await writeArrival(client, id, null);
          // A guest's arrival may have become that of the account.
          void client.invalidateQueries({ queryKey: INFO_KEY });
        }
        throw error;
      }
    },
    // Asked at once on the return to the app.
    staleTime: 0,
    retry: (failures, error) => failures < 1 && !isGone(error),
  });

/** Keeps the arrival up to date for as long as the client waits and looks. */
export function useArrivalStatus(arrival: CurrentArrival | null, isVisible: boolean): void {
  const { id = null, guestKey = null, status = '' } = arrival ?? {};
  useQuery({
    ...arrivalStatus(id, guestKey),
    enabled: isVisible && arrivalIsActive(status),
    refetchInterval: arrivalPollMs(isVisible, status),
  });
}
