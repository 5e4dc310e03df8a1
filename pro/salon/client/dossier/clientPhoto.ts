import { launchImageLibraryAsync } from 'expo-image-picker';

import type { UploadFile } from '@/core/api/records';
import { photoFile } from '@/shell/ui';

/** A photo of a client, to upload; null when nobody picked one. */
export async function clientPhoto(): Promise<UploadFile | null> {
  const picked = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1, exif: false });
  const photo = picked.assets?.[0];
  return photo ? photoFile(photo) : null;
}
