import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import { MINUTE_MS } from '@/core/domain/instants';

/** Counts in the observer: other screens read the rows themselves under the same key. */
export const unreadNotifications = () =>
  queryOptions({
    queryKey: ['notifications'],
    queryFn: () => api.listNotifications(),
    select: (rows) => rows.filter(({ read_at }) => !read_at).length,
    refetchInterval: MINUTE_MS,
  });
