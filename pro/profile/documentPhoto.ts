import type { DocumentType, UploadFile } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { MAX_UPLOAD_BYTES } from '@/core/domain/uploads';
import { jpegWithin } from '@/shell/ui';

import { pickPhotos, type PhotoSource } from './pickPhotos';

/** A photo of a document, to upload; null when the user changes their mind. */
export async function documentPhoto(
  source: PhotoSource,
  type: DocumentType,
): Promise<UploadFile | null> {
  const [photo] = await pickPhotos(source);
  if (!photo) return null;
  const jpeg = await jpegWithin(photo, MAX_UPLOAD_BYTES);
  if (!jpeg) throw new ApiError('PHOTO_INVALID');
  return { name: `${type}.jpg`, type: 'image/jpeg', size: jpeg.length, blob: jpeg };
}
