import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import type { View } from 'react-native';

import { onWheel } from '@/platform/onWheel';

const PIXELS_PER_LEVEL = 100;

/** A mouse wheel turns in steps, a touch pad in many small ones: both add up to whole levels. */
export function useWheelZoom(view: RefObject<View | null>, zoomBy: (levels: number) => void): void {
  const turned = useRef(0);
  const turn = useEffectEvent((deltaY: number) => {
    turned.current += deltaY;
    const levels = Math.trunc(turned.current / PIXELS_PER_LEVEL);
    if (levels === 0) return;
    turned.current = 0;
    zoomBy(-Math.sign(levels));
  });
  useEffect(
    () => (view.current ? onWheel(view.current, (deltaY) => turn(deltaY)) : undefined),
    [view],
  );
}
