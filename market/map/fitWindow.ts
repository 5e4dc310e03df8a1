import type { GeoPoint } from '@/core/domain/types';

import { worldPixel, type MapWindow } from './tiles';

const MAX_ZOOM = 17;
const MIN_ZOOM = 11;
/** Left free on each side, for the pins. */
const MARGIN = 36;

/** The closest view in which all points have room; what lies too far apart is cut off. */
export function fitWindow(
  points: readonly GeoPoint[],
  { width, height }: Pick<MapWindow, 'width' | 'height'>,
): MapWindow {
  for (let zoom = MAX_ZOOM; ; zoom--) {
    const pixels = points.map((point) => worldPixel(point, zoom));
    const xs = pixels.map(({ x }) => x);
    const ys = pixels.map(({ y }) => y);
    const [left, right, top, bottom] = [
      Math.min(...xs),
      Math.max(...xs),
      Math.min(...ys),
      Math.max(...ys),
    ];
    const fits = right - left <= width - 2 * MARGIN && bottom - top <= height - 2 * MARGIN;
    if (fits || zoom === MIN_ZOOM || width === 0) {
      return {
        left: (left + right - width) / 2,
        top: (top + bottom - height) / 2,
        width,
        height,
        zoom,
      };
    }
  }
}
