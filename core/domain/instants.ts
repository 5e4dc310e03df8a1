import type { Instant } from '@/core/domain/types';

export const MINUTE_MS = 60_000;
export const QUARTER_HOUR_MS = 15 * MINUTE_MS;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

/** Milliseconds since the epoch; NaN for nothing and for text that is no instant. */
export function toMs(instant: Instant | null | undefined): number {
  if (instant === null || instant === undefined) return NaN;
  if (typeof instant === 'number') return instant;
  return typeof instant === 'string' ? Date.parse(instant) : instant.getTime();
}
