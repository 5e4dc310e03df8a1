import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { BlockTarget } from '@/core/api/records';

export const accountBlockQueries = {
  status: ({ kind, id }: BlockTarget) =>
    queryOptions({
      queryKey: ['account-block', kind, id],
      queryFn: () => api.messages.accountBlockStatus({ kind, id }),
    }),
};
