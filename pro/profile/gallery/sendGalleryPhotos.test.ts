import { ApiError } from '@/core/domain/errors';

import { galleryRoomLeft, sendGalleryPhotos } from './sendGalleryPhotos';

const photos = (published: number, rejected: number) => [
  ...Array.from({ length: published }, () => ({ status: 'published' as const })),
  ...Array.from({ length: rejected }, () => ({ status: 'rejected' as const })),
];

it.each([
  [19, 5, 1],
  [20, 0, 0],
  [21, 0, 0],
])('%d photos and %d refused ones leave room for %d', (shown, refused, room) => {
  expect(galleryRoomLeft(photos(shown, refused))).toBe(room);
});

it.each([
  ['b', 'UPLOAD_FAILED', ['a'], 1],
  ['unreadable', 'PHOTO_INVALID', ['a', 'b'], 2],
  ['none', null, ['a', 'b', 'c'], 3],
])('stops at the first failure (%s)', async (bad, code, added, sent) => {
  const done: string[] = [];
  const counted: number[] = [];
  const result = await sendGalleryPhotos(
    bad === 'unreadable' ? ['a', 'b', bad, 'c'] : ['a', 'b', 'c'],
    'Coupe',
    {
      encode: async (name) => (name === 'unreadable' ? null : new TextEncoder().encode(name)),
      add: async (jpeg) => {
        const name = new TextDecoder().decode(jpeg);
        if (name === bad) throw new ApiError('UPLOAD_FAILED');
        done.push(name);
      },
    },
    (count) => counted.push(count),
  );
  expect(result).toEqual({ sent, error: code && new ApiError(code as 'UPLOAD_FAILED') });
  expect([done, counted]).toEqual([added, added.map((_, i) => i + 1)]);
});
