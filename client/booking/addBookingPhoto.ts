import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerAsset,
} from 'expo-image-picker';

import { api } from '@/core/api/backend';
import { ApiError } from '@/core/domain/errors';
import { PHOTO_MIME_TYPES, validateUpload } from '@/core/domain/uploads';

/** Lets the client pick a photo and stores it. Answers its path; null when nothing was picked. */
export async function addBookingPhoto(): Promise<string | null> {
  const picked = await launchImageLibraryAsync({
    mediaTypes: 'images',
    quality: 0.7,
    // Otherwise an iPhone hands over its own format, which no other device could show.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  const photo = picked.assets?.[0];
  if (!photo) return null;

  const file = {
    uri: photo.uri,
    name: photo.fileName ?? 'photo.jpg',
    type: typeOf(photo),
    size: await sizeOf(photo),
  };
  const problem = validateUpload(file, PHOTO_MIME_TYPES);
  if (problem) throw new ApiError(problem);
  return api.customer.uploadBookingPhoto(file);
}

// Android tells the type and the size of the original, which may be refused where the smaller JPEG
// that it made is not. `photoFile` would go too far here: it makes a JPEG of any picture, also of
// those that the form says it refuses.

const typeOf = ({ uri, mimeType }: ImagePickerAsset): string =>
  uri.endsWith('.jpeg') ? 'image/jpeg' : (mimeType ?? 'image/jpeg');

async function sizeOf({ uri, fileSize }: ImagePickerAsset): Promise<number> {
  try {
    return (await (await fetch(uri)).arrayBuffer()).byteLength;
  } catch {
    // One that can't be read fails at the upload.
    return fileSize ?? 0;
  }
}
