/*
 * Manages a professional's avatar and gallery in the demo. Pictures are checked for size and
 * signature, then stored as text addresses in the rows themselves. A gallery photo starts as
 * pending and returns there when a published caption changes. Every gallery call works through the
 * signed-in professional's own photos, so an id from another gallery is treated as not found.
 */
import type { ProPicturesApi } from '@/core/api/contract';
import type { GalleryPhoto } from '@/core/api/records';
import { contactFieldProblem } from '@/core/domain/contacts/contactGuard';
import { cutText } from '@/core/domain/cutText';
import { uuid } from '@/core/domain/ids';
import {
  AVATAR_MAX_BYTES,
  GALLERY_CAPTION_MAX,
  GALLERY_MAX_PHOTOS,
  GALLERY_PHOTO_MAX_BYTES,
} from '@/core/domain/media';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { isJpeg, jpegAddress } from '@/core/domain/jpegAddress';
import { clone, iso } from '../store/rows';

function checkPicture(jpeg: Uint8Array, maxBytes: number): void {
  // Size is checked before the signature, and an empty picture shares the code for one that is too
  // large.
  if (jpeg.length === 0 || jpeg.length > maxBytes) fail('PHOTO_TOO_LARGE');
  if (!isJpeg(jpeg)) fail('PHOTO_INVALID');
}

function checkedCaption(typed: string): string {
  // Trims first, so that spaces at the ends do not use up the limit. The contact check then sees
  // exactly the text that will be stored.
  const caption = cutText(typed.trim(), GALLERY_CAPTION_MAX);
  if (contactFieldProblem('caption', caption)) fail('CONTACT_BLOCKED');
  return caption;
}

/** The professional's pictures. */
export function demoProGallery({ store, role }: DemoFrame): ProPicturesApi {
  const myPhotos = (): GalleryPhoto[] => {
    const { id } = role('professional');
    // A new array holding the store's own rows: sorting it leaves the store's order alone, but
    // changing a row changes the store.
    return store.gallery.filter((row) => row.professional_id === id);
  };
  const myPhoto = (id: string): GalleryPhoto =>
    myPhotos().find((row) => row.id === id) ?? fail('NOT_FOUND');

  const setAvatarPath = (path: string | null): void => {
    const professional =
      store.professional(role('professional').id) ?? fail('PROFESSIONAL_NOT_FOUND');
    professional.avatar_path = path;
  };

  return {
    setAvatar: async (jpeg) => {
      // Runs before the role is asked for, so a bad picture is reported as such even to a
      // signed-out user.
      checkPicture(jpeg, AVATAR_MAX_BYTES);
      const path = jpegAddress(jpeg);
      setAvatarPath(path);
      return path;
    },

    removeAvatar: async () => setAvatarPath(null),

    listMyGallery: async () => clone(myPhotos().sort((a, b) => a.position - b.position)),

    addGalleryPhoto: async (jpeg, typed) => {
      const { id } = role('professional');
      checkPicture(jpeg, GALLERY_PHOTO_MAX_BYTES);
      const caption = checkedCaption(typed);
      const own = myPhotos();
      // Rejected photos take no place: with 20 photos of which one is rejected, one more may be
      // added.
      if (own.filter((row) => row.status !== 'rejected').length >= GALLERY_MAX_PHOTOS) {
        fail('GALLERY_FULL');
      }
      // The position is one above the highest in use, rejected photos included, and 1 in an empty
      // gallery. Counting rows instead could repeat a position after a removal: with 1 and 3 left,
      // the count would give 3 again.
      const photo: GalleryPhoto = {
        id: uuid(),
        professional_id: id,
        storage_path: jpegAddress(jpeg),
        caption,
        position: Math.max(0, ...own.map((row) => row.position)) + 1,
        status: 'pending',
        reject_reason: null,
        created_at: iso(),
        reported_at: null,
        report_reason: null,
      };
      store.gallery.push(photo);
      return clone(photo);
    },

    removeGalleryPhoto: async (id) => {
      const photo = myPhoto(id);
      store.gallery = store.gallery.filter((row) => row !== photo);
    },

    setGalleryCaption: async (id, typed) => {
      const photo = myPhoto(id);
      // Checked before the row is touched, so a refused caption leaves the photo published.
      const caption = checkedCaption(typed);
      // People see only captions that the back office has read.
      if (caption !== photo.caption && photo.status === 'published') photo.status = 'pending';
      photo.caption = caption;
      return clone(photo);
    },

    reorderGallery: async (ids) => {
      const own = myPhotos();
      // Equal length plus every own photo present means that each id occurs exactly once. With
      // photos a and b, the list a, a has the right length but fails because b is missing.
      const isComplete = ids.length === own.length && own.every((row) => ids.includes(row.id));
      if (!isComplete) fail('VALIDATION');
      // Positions are rewritten from 1 without gaps.
      for (const photo of own) photo.position = ids.indexOf(photo.id) + 1;
    },
  };
}
