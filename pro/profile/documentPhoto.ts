import type { DocumentType, UploadFile } from '@/core/api/records';
import { photoFile } from '@/shell/ui';

import { pickPhotos, type PhotoSource } from './pickPhotos';

/** A photo of a document, to upload; null when the user changes their mind. */
export async function documentPhoto(
  source: PhotoSource,
  type: DocumentType,
): Promise<UploadFile | null> {
  const [photo] = await pickPhotos(source);
  return photo ? photoFile(photo, `${type}.jpg`) : null;
}
