import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

export const catalogueQueries = {
  categories: () => queryOptions({ queryKey: ['categories'], queryFn: () => api.listCategories() }),
  services: () =>
    queryOptions({ queryKey: ['services', 'all'], queryFn: () => api.listServices() }),
  popularServices: () =>
    queryOptions({
      queryKey: ['services', 'popular'],
      queryFn: () => api.listServices({ popular: true }),
    }),
  categoryServices: (categoryId: string) =>
    queryOptions({
      queryKey: ['services', 'category', categoryId],
      queryFn: () => api.listServices({ categoryId }),
    }),
  /** `term` empty asks nothing. */
  foundServices: (term: string) =>
    queryOptions({
      queryKey: ['services', 'search', term],
      queryFn: () => api.listServices({ search: term }),
      enabled: term !== '',
    }),
};
