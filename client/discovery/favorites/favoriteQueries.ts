import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

export const favoriteQueries = {
  professionals: () =>
    queryOptions({ queryKey: ['favorites'], queryFn: () => api.customer.listFavorites() }),
  members: (profileId: string) =>
    queryOptions({
      queryKey: ['member-favorite-cards', profileId],
      queryFn: () => api.salon.favoriteCards(),
    }),
};
