import type { ProClientRecord, SalonClientRecord } from '@/core/api/records';
import { DAY_MS, toMs } from '@/core/domain/instants';

/** From when on a client counts as absent. */
export const AWAY_DAYS = 45;

/** Whole days since the last visit; 0 for a client who never came, or who is about to. */
export function daysAway(
  client: Pick<ProClientRecord, 'last_visit' | 'next_visit'>,
  record: Pick<SalonClientRecord, 'last_visit'> | undefined,
  now: number,
): number {
  const lastVisit = (record ?? client).last_visit;
  if (!lastVisit || client.next_visit) return 0;
  const days = Math.floor((now - toMs(lastVisit)) / DAY_MS);
  return Number.isFinite(days) ? days : 0;
}
