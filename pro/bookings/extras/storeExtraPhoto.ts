import { api } from '@/core/api/backend';
import type { UploadFile } from '@/core/api/records';

const paths = new WeakMap<UploadFile, string>();

/** Answers the path of a photo. One that an earlier try has stored is not sent again. */
export async function storeExtraPhoto(photo: UploadFile): Promise<string> {
  const path = paths.get(photo) ?? (await api.pro.uploadExtraPhoto(photo));
  paths.set(photo, path);
  return path;
}
