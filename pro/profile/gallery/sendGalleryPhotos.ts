import type { GalleryPhoto } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { GALLERY_MAX_PHOTOS } from '@/core/domain/media';

export interface GallerySending<Photo> {
  /** The photo as a new file that the backend takes, or null when it can't be read. */
  encode: (photo: Photo) => Promise<Uint8Array | null>;
  add: (jpeg: Uint8Array, caption: string) => Promise<unknown>;
}

export interface GallerySent {
  sent: number;
  /** What stopped it; null when all were added. */
  error: unknown;
}

/** Photos that take up room: those refused do not. */
export const countedPhotos = (photos: readonly Pick<GalleryPhoto, 'status'>[]): number =>
  photos.filter(({ status }) => status !== 'rejected').length;

export const galleryRoomLeft = (photos: readonly Pick<GalleryPhoto, 'status'>[]): number =>
  Math.max(0, GALLERY_MAX_PHOTOS - countedPhotos(photos));

/** One after the other, so that a phone holds one at a time. Stops at the first failure. */
export async function sendGalleryPhotos<Photo>(
  photos: readonly Photo[],
  caption: string,
  { encode, add }: GallerySending<Photo>,
  onProgress?: (sent: number) => void,
): Promise<GallerySent> {
  let sent = 0;
  try {
    for (const photo of photos) {
      const jpeg = await encode(photo);
      if (!jpeg) throw new ApiError('PHOTO_INVALID');
      await add(jpeg, caption);
      sent += 1;
      onProgress?.(sent);
    }
    return { sent, error: null };
  } catch (error) {
    return { sent, error };
  }
}
