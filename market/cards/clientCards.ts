import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

/** The loyalty cards that salons gave to the user. */
export const clientCards = () =>
  queryOptions({ queryKey: ['my-client-cards'], queryFn: () => api.salon.myCards() });
