import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import { MINUTE_MS } from '@/core/domain/instants';

export const galleryQueries = {
  /** The published photos of a professional or a salon. */
  published: (professionalId: string) =>
    queryOptions({
      queryKey: ['pro-gallery', professionalId],
      queryFn: () => api.listProGallery(professionalId),
      staleTime: MINUTE_MS,
    }),
};
