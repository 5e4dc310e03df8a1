/*
 * Sorts the time since someone was last seen into coarse steps, from online to a plain date.
 */
import { zonedDay } from '@/core/domain/brandTime';
import { DAY_MS, HOUR_MS, MINUTE_MS, toMs } from '@/core/domain/instants';
import type { Instant } from '@/core/domain/types';

export type PeerPresence =
  | { kind: 'online' }
  | { kind: 'minutes'; minutes: number }
  | { kind: 'yesterday' }
  | { kind: 'today' | 'date'; at: Instant };

/** When the other person of a chat was last seen; null when nobody knows. */
export function peerPresence(
  at: Instant | null | undefined,
  now: Instant = Date.now(),
  online = false,
): PeerPresence | null {
  if (online) return { kind: 'online' };
  const seen = toMs(at);
  if (at === null || at === undefined || Number.isNaN(seen)) return null;

  const current = toMs(now);
  const age = current - seen;
  // A time slightly ahead of `now` gives a negative age and also counts as online.
  if (age < 2 * MINUTE_MS) return { kind: 'online' };
  if (age < HOUR_MS) return { kind: 'minutes', minutes: Math.floor(age / MINUTE_MS) };

  // From an hour on, calendar days decide: 23:00 seen from 01:00 is yesterday, though only two
  // hours ago.
  const day = zonedDay(seen);
  if (day === zonedDay(current)) return { kind: 'today', at };
  return day === zonedDay(current - DAY_MS) ? { kind: 'yesterday' } : { kind: 'date', at };
}
