import { queryOptions, useMutation, useQueryClient } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

/** Kept for each person: the next one on this phone has alerts of their own. */
export const categoryAlert = (categoryId: string, profileId: string | null) =>
  queryOptions({
    queryKey: ['category-alert', categoryId, profileId],
    queryFn: () => api.customer.getCategoryAlert(categoryId),
    enabled: profileId !== null,
  });

export interface AlertChange {
  on: boolean;
  profileId: string;
}

export function useSetCategoryAlert(categoryId: string, zoneId: string | null) {
  const queryClient = useQueryClient();
  return useMutation({
    meta: { about: 'category.notifyMe' },
    mutationFn: ({ on }: AlertChange) => api.customer.setCategoryAlert(categoryId, on, zoneId),
    onSuccess: (isOn, { profileId }) =>
      queryClient.setQueryData(categoryAlert(categoryId, profileId).queryKey, isOn),
  });
}
