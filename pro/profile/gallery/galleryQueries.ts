import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

/** The professional's own photos, whatever became of them. */
export const MY_GALLERY_KEY = ['my-gallery'] as const;

export const myGallery = () =>
  queryOptions({ queryKey: MY_GALLERY_KEY, queryFn: () => api.pro.listMyGallery() });
