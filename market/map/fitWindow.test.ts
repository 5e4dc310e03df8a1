import { fitWindow } from './fitWindow';
import { worldPixel } from './tiles';

const home = { latitude: 31.63, longitude: -8 };
const box = { width: 358, height: 260 };
const east = (longitude: number) => ({ ...home, longitude: home.longitude + longitude });
/** As many degrees as fill so many pixels. */
const degrees = (pixels: number, zoom: number) => (pixels * 360) / (256 * 2 ** zoom);

it.each([
  ['one point', [home], 17],
  ['points that just fit', [home, east(degrees(285, 16))], 16],
  ['points a little further apart', [home, east(degrees(287, 16))], 15],
  ['points that never fit', [home, east(20)], 11],
])('shows %s at the closest zoom, in the middle', (_case, points, zoom) => {
  const view = fitWindow(points, box);
  expect(view.zoom).toBe(zoom);
  const xs = points.map((point) => worldPixel(point, zoom).x - view.left);
  expect((Math.min(...xs) + Math.max(...xs)) / 2).toBeCloseTo(179, 4);
  expect(worldPixel(home, zoom).y - view.top).toBeCloseTo(130, 4);
});
