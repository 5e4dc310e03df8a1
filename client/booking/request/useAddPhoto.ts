import { useMutation } from '@tanstack/react-query';

import { addBookingPhoto } from '@/client/booking/addBookingPhoto';
import { useErrorMessage } from '@/shell/ui';

import type { ChangeDraft } from './useRequestDraft';

/** Adds a photo to the request, one at a time. */
export function useAddPhoto(change: ChangeDraft) {
  const errorMessage = useErrorMessage();
  const { mutate, isPending } = useMutation({
    meta: { quiet: true },
    mutationFn: addBookingPhoto,
    onSuccess: (path) => {
      if (path) change(({ photoPaths }) => ({ photoPaths: [...photoPaths, path] }));
    },
    onError: (failure) => change({ error: errorMessage(failure) }),
  });
  const addPhoto = () => {
    change({ error: null });
    mutate();
  };
  return { addPhoto, isAddingPhoto: isPending };
}
