import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerOptions,
} from 'expo-image-picker';

import type { DocumentType, UploadFile } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { MAX_UPLOAD_BYTES } from '@/core/domain/uploads';
import { jpegWithin } from '@/shell/ui';

export type PhotoSource = 'camera' | 'library';

/** The user does not let the app take pictures. */
export class CameraDenied extends Error {}

const options: ImagePickerOptions = { mediaTypes: 'images', quality: 1, exif: false };

/** A photo of a document, to upload; null when the user changes their mind. */
export async function documentPhoto(
  source: PhotoSource,
  type: DocumentType,
): Promise<UploadFile | null> {
  const isCamera = source === 'camera';
  if (isCamera && !(await requestCameraPermissionsAsync()).granted) throw new CameraDenied();
  const picked = await (isCamera ? launchCameraAsync : launchImageLibraryAsync)(options);
  const photo = picked.assets?.[0];
  if (!photo) return null;

  const jpeg = await jpegWithin(photo, MAX_UPLOAD_BYTES);
  if (!jpeg) throw new ApiError('PHOTO_INVALID');
  return { name: `${type}.jpg`, type: 'image/jpeg', size: jpeg.length, blob: jpeg };
}
