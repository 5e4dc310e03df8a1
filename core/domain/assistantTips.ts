import { DAY_MS, toMs } from '@/core/domain/instants';
import {
  activitySummary,
  clientStats,
  coversHour,
  demandPeaks,
  localSlot,
  type StatisticsBooking,
  type StatisticsClient,
} from '@/core/domain/statistics';
import type { AvailabilityWindow, Instant } from '@/core/domain/types';

export type AssistantTip =
  | { kind: 'pending'; count: number }
  | { kind: 'toDeclare'; count: number }
  | { kind: 'expired'; count: number }
  | { kind: 'acceptance'; pct: number }
  | { kind: 'peak'; weekday: number; hour: number; count: number; covered: boolean }
  | { kind: 'quietDay'; weekday: number }
  | { kind: 'clientsAway'; count: number }
  | { kind: 'shareLink' };

export interface AssistantTipsInput {
  bookings: readonly StatisticsBooking[];
  clients: readonly StatisticsClient[];
  availability: readonly AvailabilityWindow[];
  now: Instant;
  timeZone: string;
}

const LOW_ACCEPTANCE_PCT = 60;
/** Fewer refused or missed requests than this prove nothing. */
const MIN_UNACCEPTED = 3;
const MIN_PEAK_BOOKINGS = 3;
const MIN_BOOKINGS_FOR_QUIET_DAY = 8;
const QUIET_DAY_DAYS = 56;
const SHARE_LINK_DAYS = 14;

/** Advice drawn from the professional's own activity, what waits for an answer first. */
export function assistantTips(input: AssistantTipsInput): AssistantTip[] {
  const { bookings, clients, availability, now, timeZone } = input;
  const nowMs = toMs(now);
  const tips: AssistantTip[] = [];

  const pending = bookings.filter(
    (booking) => booking.status === 'pending' && toMs(booking.expires_at) > nowMs,
  ).length;
  if (pending > 0) tips.push({ kind: 'pending', count: pending });

  const toDeclare = bookings.filter(
    (booking) => booking.payment?.status === 'awaiting_cash_declaration',
  ).length;
  if (toDeclare > 0) tips.push({ kind: 'toDeclare', count: toDeclare });

  const { expired, rejected, acceptance_pct: pct } = activitySummary(bookings, now);
  if (expired > 0) tips.push({ kind: 'expired', count: expired });
  if (pct !== null && pct < LOW_ACCEPTANCE_PCT && rejected + expired >= MIN_UNACCEPTED) {
    tips.push({ kind: 'acceptance', pct });
  }

  const [peak] = demandPeaks(bookings, timeZone, now);
  if (peak && peak.count >= MIN_PEAK_BOOKINGS) {
    const covered = coversHour(availability, peak.weekday, peak.hour);
    tips.push({ kind: 'peak', ...peak, covered });
  }

  const quietDay = findQuietDay(input);
  if (quietDay !== undefined) tips.push({ kind: 'quietDay', weekday: quietDay });

  const { away } = clientStats(clients, now);
  if (away > 0) tips.push({ kind: 'clientsAway', count: away });

  if (createdWithin(bookings, SHARE_LINK_DAYS, nowMs).length === 0) {
    tips.push({ kind: 'shareLink' });
  }
  return tips;
}

const createdWithin = (bookings: readonly StatisticsBooking[], days: number, nowMs: number) =>
  bookings.filter((booking) => toMs(booking.created_at) >= nowMs - days * DAY_MS);

/** The first weekday on which the professional is open and nobody comes. */
function findQuietDay({
  bookings,
  availability,
  now,
  timeZone,
}: AssistantTipsInput): number | undefined {
  const recent = createdWithin(bookings, QUIET_DAY_DAYS, toMs(now));
  if (recent.length < MIN_BOOKINGS_FOR_QUIET_DAY) return undefined;
  const busyDays = new Set(
    recent.map((booking) => localSlot(timeZone, booking.scheduled_start).weekday),
  );
  return availability
    .map((window) => window.weekday)
    .sort((a, b) => a - b)
    .find((weekday) => !busyDays.has(weekday));
}
