import { DOUBLE_TAP_MS } from '@/core/domain/doubleTap';

// A finger that taps again without aiming stays within this distance, in points.
const SAME_SPOT = 32;
// A tap is over by then; a finger that stays longer means it.
const TAP_MS = 1000;

export interface Touch {
  /** When the finger was there, in milliseconds: a busy app hears of it later. */
  at: number;
  x: number;
  y: number;
}

let last: Touch | null = null;
let secondSeenAt = -Infinity;

const isNear = (a: Touch, b: Touch) => Math.hypot(a.x - b.x, a.y - b.y) < SAME_SPOT;

export function touchBegan(touch: Touch): void {
  const isSecond = last !== null && touch.at - last.at < DOUBLE_TAP_MS && isNear(touch, last);
  secondSeenAt = isSecond ? performance.now() : -Infinity;
  last = touch;
}

/** `touch` is null when the system took it over to scroll. Whoever scrolled has not tapped. */
export function touchEnded(touch: Touch | null): void {
  if (last && !(touch && isNear(touch, last))) last = null;
}

/** Whether the press that is being answered comes from the second tap of a double tap. */
export const isSecondTap = (): boolean => performance.now() - secondSeenAt < TAP_MS;
