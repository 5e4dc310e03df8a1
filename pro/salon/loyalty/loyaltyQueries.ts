import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

/** None is tried again: an older server lacks them. */
export const loyaltyQueries = {
  dashboard: () =>
    queryOptions({
      queryKey: ['pro', 'loyalty-dashboard'],
      queryFn: () => api.salon.loyaltyDashboard(),
      retry: false,
    }),
  absence: () =>
    queryOptions({
      queryKey: ['pro', 'absence'],
      queryFn: () => api.salon.absenceGet(),
      retry: false,
    }),
  offerStatus: () =>
    queryOptions({
      queryKey: ['pro', 'offer-status'],
      queryFn: () => api.salon.offerStatus(),
      retry: false,
    }),
};
