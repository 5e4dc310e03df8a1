import { launchImageLibraryAsync, type ImagePickerAsset } from 'expo-image-picker';

import { api } from '@/core/api/backend';
import { ApiError } from '@/core/domain/errors';
import { PHOTO_MIME_TYPES, validateUpload } from '@/core/domain/uploads';

/** Lets the client pick a photo and stores it. Answers its path; null when nothing was picked. */
export async function addBookingPhoto(): Promise<string | null> {
  const picked = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 0.7 });
  const photo = picked.canceled ? undefined : picked.assets[0];
  if (!photo) return null;

  const file = {
    uri: photo.uri,
    name: photo.fileName ?? 'photo.jpg',
    type: photo.mimeType ?? 'image/jpeg',
    size: photo.fileSize ?? (await measuredSize(photo)),
  };
  const problem = validateUpload(file, PHOTO_MIME_TYPES);
  if (problem) throw new ApiError(problem);
  return api.customer.uploadBookingPhoto(file);
}

/** Some pickers do not say how large a photo is. One that can't be read fails at the upload. */
async function measuredSize({ uri }: ImagePickerAsset): Promise<number> {
  try {
    return (await (await fetch(uri)).blob()).size;
  } catch {
    return 0;
  }
}
