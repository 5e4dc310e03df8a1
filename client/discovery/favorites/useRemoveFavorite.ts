import { useMutation, useQueryClient } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

import { favoriteQueries } from './favoriteQueries';

export function useRemoveFavorite() {
  const queryClient = useQueryClient();
  return useMutation({
    meta: { about: 'favorites.title' },
    mutationFn: (professionalId: string) => api.customer.removeFavorite(professionalId),
    // Awaited, so that the button is busy until its card has gone.
    onSuccess: () =>
      queryClient.invalidateQueries({ queryKey: favoriteQueries.professionals().queryKey }),
  });
}
