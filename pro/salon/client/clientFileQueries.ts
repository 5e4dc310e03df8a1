import { queryOptions, type QueryClient } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { SalonClientRecord } from '@/core/api/records';

const MEDIA_FRESH_MS = 45_000;

/** One client's file, by the id that the book, the salon's record and the client's card share. */
export const clientFileQueries = {
  client: (id: string) =>
    queryOptions({ queryKey: ['pro', 'client', id], queryFn: () => api.pro.getClient(id) }),
  relance: (id: string) =>
    queryOptions({ queryKey: ['pro', 'relance', id], queryFn: () => api.pro.relanceStatus(id) }),
  relanceStats: () =>
    queryOptions({ queryKey: ['pro', 'relance-stats'], queryFn: () => api.pro.relanceStats() }),
  salonRecord: (id: string) =>
    queryOptions({ queryKey: ['pro', 'salon-client', id], queryFn: () => api.salon.client(id) }),
  /** Where photos can be read, by their stored path; those that can't are left out. */
  mediaUrls: (id: string, paths: readonly string[]) =>
    queryOptions({
      queryKey: ['pro', 'salon-media', id, paths.join(',')],
      queryFn: () => addressesOf(paths),
      // Each address is good for a minute.
      staleTime: MEDIA_FRESH_MS,
      enabled: paths.length > 0,
    }),
};

type Texts = Partial<Pick<SalonClientRecord, 'name' | 'note' | 'tags'>>;

/**
 * Puts texts that were just saved where they are read, as they were stored. Reading them again may take
 * long, or fail, and the next saving would store the old ones anew.
 */
export function keepSaved(queryClient: QueryClient, id: string, texts: Texts): void {
  const { client, salonRecord } = clientFileQueries;
  queryClient.setQueryData(client(id).queryKey, (read) => read && { ...read, ...texts });
  queryClient.setQueryData(salonRecord(id).queryKey, (read) => read && { ...read, ...texts });
}

async function addressesOf(paths: readonly string[]): Promise<Record<string, string>> {
  const found = await Promise.all(
    paths.map(async (path) => [path, await api.salon.mediaUrl(path).catch(() => '')] as const),
  );
  return Object.fromEntries(found.filter(([, address]) => address));
}
