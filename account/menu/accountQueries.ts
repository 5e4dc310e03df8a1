import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

/** To invalidate when the account becomes, or stops being, a professional's. */
export const PRO_STATUS_KEY = ['pro-status'] as const;

export const accountQueries = {
  /** The state of the user's professional file; null without one. */
  proStatus: (profileId: string | undefined) =>
    queryOptions({
      queryKey: [...PRO_STATUS_KEY, profileId],
      queryFn: () => api.myProStatus(),
    }),
  salonMemberships: (profileId: string | undefined) =>
    queryOptions({
      queryKey: ['salon-memberships', profileId],
      queryFn: () => api.salon.memberships(),
    }),
};
