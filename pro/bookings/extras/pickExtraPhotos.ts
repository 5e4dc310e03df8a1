import { launchImageLibraryAsync } from 'expo-image-picker';

import type { UploadFile } from '@/core/api/records';
import { photoFile } from '@/shell/ui/photoFile';

/** Lets the professional pick up to `limit` photos. None when they change their mind. */
export async function pickExtraPhotos(limit: number): Promise<UploadFile[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    allowsMultipleSelection: true,
    selectionLimit: limit,
    quality: 0.7,
  });
  const files: UploadFile[] = [];
  // Browsers and older phones know no limit. One at a time, to spare a phone's memory.
  for (const photo of (assets ?? []).slice(0, limit)) files.push(await photoFile(photo));
  return files;
}
