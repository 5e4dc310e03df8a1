import { infiniteQueryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { ActionLogEntry } from '@/core/api/records';

/** As many as the server gives at once: after fewer there is nothing older. */
const PAGE_SIZE = 50;

/** Newest first; a page begins after the last entry of the one before. */
export const journalQuery = () =>
  infiniteQueryOptions({
    queryKey: ['pro', 'journal'],
    queryFn: ({ pageParam }) => api.salon.actionLog(pageParam),
    initialPageParam: null as ActionLogEntry['id'] | null,
    getNextPageParam: (page) => (page.length === PAGE_SIZE ? page.at(-1)?.id : undefined),
  });
