import type { ImagePickerAsset } from 'expo-image-picker';

import type { UploadFile } from '@/core/api/records';

import { shrinkPhoto } from './shrinkPhoto';

/**
 * A picked photo as a small JPEG to upload. As phones hand them over many are refused: an iPhone's
 * HEIC for its type, and Android's for the size of the original, which the picker has made smaller.
 */
export async function photoFile(photo: ImagePickerAsset): Promise<UploadFile> {
  const small = await shrinkPhoto(photo.uri, photo.width, photo.height);
  return small
    ? { uri: small.uri, name: 'photo.jpg', type: 'image/jpeg', size: 0 }
    : {
        uri: photo.uri,
        name: photo.fileName ?? 'photo.jpg',
        type: photo.mimeType ?? 'image/jpeg',
        size: photo.fileSize ?? 0,
      };
}
