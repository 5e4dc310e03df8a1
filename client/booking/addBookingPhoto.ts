import { launchImageLibraryAsync } from 'expo-image-picker';

import { api } from '@/core/api/backend';
import { photoFile } from '@/shell/ui';

/** Lets the client pick a photo and stores it. Answers its path; null when nothing was picked. */
export async function addBookingPhoto(): Promise<string | null> {
  const picked = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1, exif: false });
  const photo = picked.assets?.[0];
  return photo ? api.customer.uploadBookingPhoto(await photoFile(photo)) : null;
}
