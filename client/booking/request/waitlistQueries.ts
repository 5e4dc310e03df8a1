import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import { MINUTE_MS } from '@/core/domain/instants';

export const waitlistQueries = {
  /** The client's own wishes, from today on. */
  mine: () =>
    queryOptions({
      queryKey: ['slot-waitlist'],
      queryFn: () => api.customer.mySlotWaitlist(),
    }),
  /** Whether the professional works that day at all. */
  isWorkingDay: (offerId: string, day: string) =>
    queryOptions({
      queryKey: ['slot-waitlist-open', offerId, day],
      queryFn: () => api.customer.slotWaitlistOpen(offerId, day),
      staleTime: MINUTE_MS,
    }),
};

/** Both of the above, whose keys begin alike. */
export const isWaitlistKey = (queryKey: readonly unknown[]): boolean =>
  String(queryKey[0]).startsWith('slot-waitlist');
