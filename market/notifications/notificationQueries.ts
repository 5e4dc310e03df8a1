import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

export const notificationQueries = {
  /** Of the whole account, the newest first. */
  list: () => queryOptions({ queryKey: ['notifications'], queryFn: () => api.listNotifications() }),
};
