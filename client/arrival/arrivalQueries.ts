import { queryOptions, type QueryClient } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { ArrivalInfo, SalonArrival } from '@/core/api/records';
import { toApiError } from '@/core/domain/errors';
import type { SalonLink } from '@/core/domain/salonLink';

import { arrivalIsShown } from './arrivalStatus';
import { keepGuestArrival, loadGuestArrival, type GuestArrival } from './guestArrival';

/** Begins the key of what every salon's link says. */
export const INFO_KEY = ['arrival-info'];

export const arrivalQueries = {
  /** What the salon's link says, and the signed-in client's own arrival. */
  info: ({ slug, token }: SalonLink, profileId: string | undefined) =>
    queryOptions({
      queryKey: [...INFO_KEY, slug, token, profileId ?? 'guest'],
      queryFn: () => api.salon.arrivalInfo(slug, token),
      retry: (failures, error) => failures < 2 && toApiError(error).code !== 'ARRIVAL_LINK_INVALID',
    }),
  /** The arrival that this phone made for somebody without an account. */
  guest: () =>
    queryOptions({
      queryKey: ['arrival-guest'],
      queryFn: () => loadGuestArrival(),
      staleTime: Infinity,
      gcTime: 0,
    }),
};

/** The arrival that the screen shows. */
export interface CurrentArrival {
  id: string;
  status: string;
  memberName: string | null;
  ahead: number;
  /** Null for one that an account made. */
  guestKey: string | null;
}

/**
 * A guest who has registered since keeps the place in the line: the account has no arrival then, and
 * a second one would stand beside the first.
 */
export function currentArrival(
  own: SalonArrival | null,
  guest: GuestArrival | null | undefined,
  slug: string,
): CurrentArrival | null {
  if (own && arrivalIsShown(own.status)) {
    const { id, status, member_name, ahead } = own;
    return { id, status, memberName: member_name, ahead, guestKey: null };
  }
  return guest?.slug === slug ? guest : null;
}

/**
 * Writes what the salon says of an arrival wherever it is shown; null when it is over. An answer
 * about one that has been left since finds nothing to write to.
 */
export async function writeArrival(
  queryClient: QueryClient,
  id: string,
  answer: SalonArrival | null,
): Promise<void> {
  // A reading under way would bring back what it was before.
  await queryClient.cancelQueries({ queryKey: INFO_KEY });
  queryClient.setQueriesData<ArrivalInfo>({ queryKey: INFO_KEY }, (info) =>
    info?.arrival?.id === id ? { ...info, arrival: answer } : info,
  );

  const { queryKey } = arrivalQueries.guest();
  const guest = queryClient.getQueryData(queryKey);
  if (guest?.id !== id) return;
  const next = answer && {
    ...guest,
    status: answer.status,
    memberName: answer.member_name,
    ahead: answer.ahead,
    expiresAt: answer.expires_at,
  };
  queryClient.setQueryData(queryKey, next);
  await keepGuestArrival(next);
}
