import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import { MINUTE_MS } from '@/core/domain/instants';

export const settingsQueries = {
  all: () =>
    queryOptions({
      queryKey: ['settings'],
      queryFn: () => api.getPublicSettings(),
      staleTime: 5 * MINUTE_MS,
    }),
};
