import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

export const placeQueries = {
  /** The active zones. */
  zones: () => queryOptions({ queryKey: ['zones'], queryFn: () => api.listZones() }),
  /** The client's own addresses. */
  addresses: () =>
    queryOptions({ queryKey: ['addresses'], queryFn: () => api.customer.listAddresses() }),
};
