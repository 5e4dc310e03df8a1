import { launchImageLibraryAsync } from 'expo-image-picker';

import type { UploadFile } from '@/core/api/records';

/** Lets the professional pick up to `limit` photos. None when they change their mind. */
export async function pickExtraPhotos(limit: number): Promise<UploadFile[]> {
  const picked = await launchImageLibraryAsync({
    mediaTypes: 'images',
    allowsMultipleSelection: true,
    selectionLimit: limit,
    quality: 0.7,
  });
  return (picked.assets ?? []).map(({ uri, fileName, mimeType, fileSize }) => ({
    uri,
    name: fileName ?? 'photo.jpg',
    type: mimeType ?? 'image/jpeg',
    size: fileSize ?? 0,
  }));
}
