import { MARRAKECH_CENTER } from '@/core/domain/cities';

import { pointAt, tilesOf, worldPixel } from './tiles';

it('puts a point on the tile that servers draw it on, and finds it again', () => {
  const pixel = worldPixel(MARRAKECH_CENTER, 13);
  expect([Math.floor(pixel.x / 256), Math.floor(pixel.y / 256)]).toEqual([3914, 3336]);
  const found = pointAt(pixel, 13);
  expect(found.latitude).toBeCloseTo(MARRAKECH_CENTER.latitude, 9);
  expect(found.longitude).toBeCloseTo(MARRAKECH_CENTER.longitude, 9);
});

it('covers the window, goes on around the world and stops at its poles', () => {
  const window = { left: -10, top: -10, width: 300, height: 260, zoom: 2 };
  expect(tilesOf({ ...window, width: 0 })).toEqual([]);
  expect(
    tilesOf(window).map(({ key, address, left, top }) => [
      key,
      address.split('/').slice(-3).join('/'),
      left,
      top,
    ]),
  ).toEqual([
    ['2/-1/0', '2/3/0.png', -246, 10],
    ['2/0/0', '2/0/0.png', 10, 10],
    ['2/1/0', '2/1/0.png', 266, 10],
  ]);
});
