import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

const POLL_MS = 30_000;

/** The bookings carry the keys under which both spaces change them. */
export const inboxQueries = {
  conversations: () =>
    queryOptions({
      queryKey: ['conversations'],
      queryFn: () => api.messages.conversations(),
      refetchInterval: POLL_MS,
    }),
  clientBookings: () =>
    queryOptions({ queryKey: ['bookings'], queryFn: () => api.customer.listBookings() }),
  proBookings: () =>
    queryOptions({ queryKey: ['pro', 'bookings'], queryFn: () => api.pro.listBookings() }),
};
