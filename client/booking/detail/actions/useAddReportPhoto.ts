import { useMutation } from '@tanstack/react-query';

import { addBookingPhoto } from '@/client/booking/addBookingPhoto';
import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';

export const MAX_REPORT_PHOTOS = 3;

export interface AddReportPhoto {
  addPhoto: () => void;
  isAdding: boolean;
}

export function useAddReportPhoto(): AddReportPhoto {
  const { editDrafts, fail } = useBookingDetail();
  const { mutate, isPending } = useMutation({
    meta: { quiet: true },
    mutationFn: addBookingPhoto,
    onSuccess: (path) => {
      if (!path) return;
      editDrafts(({ reportPhotos }) => ({
        reportPhotos: [...reportPhotos, path].slice(0, MAX_REPORT_PHOTOS),
      }));
    },
    onError: fail,
  });
  return { addPhoto: () => mutate(), isAdding: isPending };
}
