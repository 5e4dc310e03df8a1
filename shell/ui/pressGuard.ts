import { DOUBLE_TAP_MS } from '@/core/domain/doubleTap';

// A finger that taps again without aiming stays within this distance, in points.
const SAME_SPOT = 32;
// Taps that follow each other faster than this are one gesture, however many they are.
const HAMMERING_MS = 400;
// What came of a press changes the screen within this time; later changes have other causes.
const ANSWER_MS = 10_000;

export interface Place {
  x: number;
  y: number;
}

/** A control for as long as it stands there and says the same. */
export interface Standing {
  since: number;
  /** `-Infinity` while it stands. */
  goneAt: number;
}

interface Press extends Place {
  on: Standing;
  at: number;
  ignoredAt: number;
}

/**
 * Tells the presses that are meant from those of a hasty finger, which tapped again and met whatever
 * stood there by then. `repeats`: the control itself may be pressed as fast as one likes.
 */
export function createPressGuard() {
  let last: Press | null = null;

  return (on: Standing, place: Place, now: number, repeats = false): boolean => {
    if (
      last &&
      !(repeats && last.on === on) &&
      now - last.at < ANSWER_MS &&
      Math.hypot(place.x - last.x, place.y - last.y) < SAME_SPOT
    ) {
      const changed = Math.max(last.at, last.on.goneAt, on.since);
      if (now - changed < DOUBLE_TAP_MS || now - last.ignoredAt < HAMMERING_MS) {
        last.ignoredAt = now;
        return false;
      }
    }
    last = { ...place, on, at: now, ignoredAt: -Infinity };
    return true;
  };
}
