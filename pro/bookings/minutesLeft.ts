import { MINUTE_MS, toMs } from '@/core/domain/instants';

/** Whole minutes; null in the last one, after it and without a deadline. */
export function minutesLeft(
  deadline: string | null | undefined,
  now: number = Date.now(),
): number | null {
  const minutes = Math.floor((toMs(deadline) - now) / MINUTE_MS);
  return minutes > 0 ? minutes : null;
}
