import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { ProBookingView } from '@/core/api/records';
import { MINUTE_MS } from '@/core/domain/instants';

/** What the detail reads besides the booking. An action on a booking makes all of it read again. */
export const detailQueries = {
  closure: (id: string) =>
    queryOptions({ queryKey: ['pro', 'closure', id], queryFn: () => api.bookingClosure(id) }),
  extras: (id: string) =>
    queryOptions({ queryKey: ['pro', 'extras', id], queryFn: () => api.pro.listExtras([id]) }),
  photos: ({ id, photo_paths }: Pick<ProBookingView, 'id' | 'photo_paths'>) =>
    // oxlint-disable-next-line @tanstack/query/exhaustive-deps -- A booking keeps its photos.
    queryOptions({
      queryKey: ['pro', 'photos', id],
      queryFn: () => api.pro.getBookingPhotoUrls(photo_paths),
      // The addresses are signed for 10 minutes.
      staleTime: 5 * MINUTE_MS,
    }),
  clientTrip: (id: string) =>
    queryOptions({ queryKey: ['pro', 'clientTrip', id], queryFn: () => api.getClientTrip(id) }),
};
