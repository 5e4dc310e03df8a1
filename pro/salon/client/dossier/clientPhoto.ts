import { launchImageLibraryAsync } from 'expo-image-picker';

import type { UploadFile } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { MAX_UPLOAD_BYTES } from '@/core/domain/uploads';
import { jpegWithin } from '@/shell/ui';

/**
 * A photo of a client, to upload; null when nobody picked one. Always made anew: the phone's own
 * file says where and when it was taken.
 */
export async function clientPhoto(): Promise<UploadFile | null> {
  const picked = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1, exif: false });
  const photo = picked.assets?.[0];
  if (!photo) return null;
  const jpeg = await jpegWithin(photo, MAX_UPLOAD_BYTES);
  if (!jpeg) throw new ApiError('PHOTO_INVALID');
  return { name: 'photo.jpg', type: 'image/jpeg', size: jpeg.length, blob: jpeg };
}
