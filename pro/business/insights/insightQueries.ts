/*
 * Describes how salon figures are fetched, with a cache entry for each period.
 */
import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

export const insightQueries = {
  salonStats: (days: number) =>
    queryOptions({
      queryKey: ['pro', 'salon-stats', days],
      queryFn: () => api.salon.stats(days),
    }),
};
