import { UUID_FORM } from '@/core/domain/ids';

/** Photos that are not rejected, per professional. */
export const GALLERY_MAX_PHOTOS = 20;
/** With fewer, the gallery asks for more. */
export const GALLERY_SUGGESTED_PHOTOS = 3;
/** In pixels. */
export const GALLERY_PHOTO_MAX_SIDE = 1600;
export const GALLERY_PHOTO_MAX_BYTES = 1024 * 1024;
/** In characters. */
export const GALLERY_CAPTION_MAX = 80;
/** In pixels. */
export const AVATAR_MAX_SIDE = 512;
export const AVATAR_MAX_BYTES = 512 * 1024;

/** The demo's own: held as data, or files of the page. */
const DEMO_PICTURE = /^(data:image\/jpeg;base64,|\/demo\/[a-z-]+\.jpg$)/;
/** A file of its owner's folder, both named by an id. */
const STORED_PATH = new RegExp(`^${UUID_FORM}/${UUID_FORM}\\.jpg$`, 'i');

function publicUrl(
  base: string | null | undefined,
  bucket: string,
  path: string | null | undefined,
  variant: string,
): string | null {
  if (!path) return null;
  if (DEMO_PICTURE.test(path)) return path;
  if (!base || !STORED_PATH.test(path)) return null;
  const file = variant ? path.replace(/\.jpg$/i, `${variant}.jpg`) : path;
  return `${base.replace(/\/+$/, '')}/storage/v1/object/public/${bucket}/${file}`;
}

/** `base`: the hosted backend's address. */
export const proGalleryUrl = (
  base: string | null | undefined,
  path: string | null | undefined,
  options: { thumb?: boolean } = {},
): string | null => publicUrl(base, 'pro-gallery', path, options.thumb ? '_400' : '');

export const proAvatarUrl = (
  base: string | null | undefined,
  path: string | null | undefined,
  options: { size?: number } = {},
): string | null => publicUrl(base, 'pro-avatars', path, options.size === 128 ? '_128' : '');
