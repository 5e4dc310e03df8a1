import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

/** To invalidate when the account becomes, or stops being, a professional's. */
export const PRO_STATUS_KEY = ['pro-status'] as const;

/** To invalidate when the user asks to join a salon's team, or leaves one. */
export const SALON_MEMBERSHIPS_KEY = ['salon-memberships'] as const;

export const accountQueries = {
  /** The state of the user's professional file; null without one. */
  proStatus: (profileId: string | undefined) =>
    queryOptions({
      queryKey: [...PRO_STATUS_KEY, profileId],
      queryFn: () => api.myProStatus(),
    }),
  salonMemberships: (profileId: string | undefined) =>
    queryOptions({
      queryKey: [...SALON_MEMBERSHIPS_KEY, profileId],
      queryFn: () => api.salon.memberships(),
    }),
};
