import type { UploadFile } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { MAX_UPLOAD_BYTES } from '@/core/domain/uploads';

import { jpegWithin, type PickedPhoto } from './jpegWithin';

/**
 * A picked photo, to upload. Always made anew: the phone's own file says where and when it was taken,
 * even after the picker has made it smaller, and its format or size may be refused.
 */
export async function photoFile(photo: PickedPhoto, name = 'photo.jpg') {
  const jpeg = await jpegWithin(photo, MAX_UPLOAD_BYTES);
  if (!jpeg) throw new ApiError('PHOTO_INVALID');
  return { name, type: 'image/jpeg', size: jpeg.length, blob: jpeg } satisfies UploadFile;
}
