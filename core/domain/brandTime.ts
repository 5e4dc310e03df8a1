import { brand } from '@/core/domain/brand';
import { HOUR_MS } from '@/core/domain/instants';
import { wallClockReader } from '@/core/domain/wallClock';
import { wallClockMs } from '@/core/domain/zonedTime';
import { rememberOffsets } from '@/core/domain/zoneOffsets';

interface ZonedParts {
  y: number;
  mo: number;
  d: number;
  h: number;
  mi: number;
}

/**
 * An instant, in milliseconds, on the brand's wall clock. For lists and messages, which must show
 * something even on a phone that lacks the zone's data: unlike `localDay` it never fails.
 */
export function zonedParts(ms: number): ZonedParts {
  const wallClock = new Date(ms + offsetMs(ms));
  return {
    y: wallClock.getUTCFullYear(),
    mo: wallClock.getUTCMonth() + 1,
    d: wallClock.getUTCDate(),
    h: wallClock.getUTCHours(),
    mi: wallClock.getUTCMinutes(),
  };
}

const twoDigits = (n: number): string => String(n).padStart(2, '0');

export function zonedDay(ms: number): string {
  const { y, mo, d } = zonedParts(ms);
  return `${y}-${twoDigits(mo)}-${twoDigits(d)}`;
}

export function zonedHm(ms: number): string {
  const { h, mi } = zonedParts(ms);
  return `${twoDigits(h)}:${twoDigits(mi)}`;
}

/** Minutes since the wall clock's midnight. */
export function zonedMinutes(ms: number): number {
  const { h, mi } = zonedParts(ms);
  return h * 60 + mi;
}

export function zonedToUtc(day: string, time: string): number {
  const wallClock = wallClockMs(day, time);
  const guess = wallClock - offsetMs(wallClock);
  return wallClock - offsetMs(guess);
}

/** Null once the platform has refused to make it. */
let readClock: ReturnType<typeof wallClockReader> | null | undefined;

const offsetMs = rememberOffsets((ms) => {
  try {
    if (readClock === undefined) {
      // Stays so if the next line fails.
      readClock = null;
      readClock = wallClockReader(brand.timezone);
    }
    const read = readClock?.(ms) ?? null;
    if (read !== null) return read - ms;
  } catch {
    // As below.
  }
  // The zone's own offset most of the year.
  return HOUR_MS;
});
