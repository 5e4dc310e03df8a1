import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

/** Every salon's schedule, to read again after a change. */
export const WORKSPACES_KEY = ['salon-workspace'] as const;

/** While the screen is open, what the manager changes shows by itself. */
export const REFRESH_MS = 15_000;

export const salonSpaceQueries = {
  workspace: (profileId: string, salonId: string) =>
    queryOptions({
      queryKey: [...WORKSPACES_KEY, profileId, salonId],
      queryFn: () => api.salon.workspace(salonId),
      refetchInterval: REFRESH_MS,
    }),
  /** Of those whom the member may see. */
  clients: (salonId: string) =>
    queryOptions({
      queryKey: ['salon-assigned-clients', salonId],
      queryFn: () => api.salon.clients(salonId),
    }),
  record: (id: string) =>
    queryOptions({
      queryKey: ['private-client-record', id],
      queryFn: () => api.salon.client(id),
      // The right to read it can end while it is open.
      refetchInterval: REFRESH_MS,
    }),
};
