import { queryOptions } from '@tanstack/react-query';

import { MINUTE_MS } from '@/core/domain/instants';
import { notificationQueries } from '@/market/notifications/notificationQueries';

/** Counts in the observer: other screens read the rows themselves under the same key. */
export const unreadNotifications = () =>
  queryOptions({
    ...notificationQueries.list(),
    select: (rows) => rows.filter(({ read_at }) => !read_at).length,
    refetchInterval: MINUTE_MS,
  });
