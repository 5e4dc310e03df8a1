/*
 * Checks which picture paths become public addresses, which pass through unchanged and which are
 * refused with null.
 */
import { proAvatarUrl, proGalleryUrl } from './media';

const folder = '0b9c1f6e-1111-4222-8333-444455556666';
const path = `${folder}/${folder}.JPG`;
const publicFiles = 'https://backend.example/storage/v1/object/public';

it('addresses stored pictures and their small variants', () => {
  const base = 'https://backend.example/';
  expect(proGalleryUrl(base, path)).toBe(`${publicFiles}/pro-gallery/${path}`);
  // The variant's suffix replaces the ending in any case, so `.JPG` becomes `_400.jpg`.
  expect(proGalleryUrl(base, path, { thumb: true })).toBe(
    `${publicFiles}/pro-gallery/${folder}/${folder}_400.jpg`,
  );
  expect(proAvatarUrl(base, path, { size: 128 })).toMatch(/_128\.jpg$/);
  // Only a size of 128 has a variant; another size gets the stored file.
  expect(proAvatarUrl(base, path, { size: 64 })).toBe(`${publicFiles}/pro-avatars/${path}`);
});

it('lets inline pictures through and nothing else', () => {
  const inline = 'data:image/jpeg;base64,AAAA';
  expect(proAvatarUrl(null, inline)).toBe(inline);
  // The path must be exactly two ids and `.jpg`, so a climb to a parent folder does not match.
  expect(proAvatarUrl('https://backend.example', `${folder}/../${folder}.jpg`)).toBeNull();
  expect(proAvatarUrl('https://backend.example', `${folder}/${folder}.png`)).toBeNull();
  expect([proAvatarUrl('', path), proAvatarUrl('https://backend.example', null)]).toEqual([
    null,
    null,
  ]);
});
