/*
 * Turns a professional's bookings and clients into totals, rankings and rates for a given moment.
 * The functions keep nothing between calls: the caller passes the lists, `now` and, where the
 * calendar matters, the time zone. Money enters a total through `isPaid` or `isOnHold`, so earned
 * and held amounts never mix. Months, weekdays and hours are read on the zone's clock, whereas the
 * rolling windows are plain spans of 24-hour days counted back from `now`.
 */
import { compareNames } from '@/core/domain/formatters';
import { DAY_MS, toMs } from '@/core/domain/instants';
import { percentage } from '@/core/domain/percentage';
import type {
  AvailabilityWindow,
  BookingStatus,
  Instant,
  SettlementStatus,
} from '@/core/domain/types';
import { localDay, offsetMs } from '@/core/domain/zonedTime';

/** What the statistics read of a professional's booking. */
export interface StatisticsBooking {
  status: BookingStatus;
  created_at: string;
  expires_at: string;
  /**
   * When set, it outweighs `status` in judging what became of the request.
   */
  accepted_at: string | null;
  scheduled_start: string;
  completed_at: string | null;
  service_name: string;
  /**
   * Null counts as neither paid nor on hold.
   */
  payment: {
    status: SettlementStatus;
    amount_cents: number;
    professional_payout_cents: number;
    commission_due_cents: number;
  } | null;
}

/** What the statistics read of a client in the professional's book. */
export interface StatisticsClient {
  visits: number;
  from_kavo: boolean;
  last_visit: string | null;
  next_visit: string | null;
}

export interface MonthRevenue {
  /** "YYYY-MM" */
  month: string;
  count: number;
  amount_cents: number;
  payout_cents: number;
  commission_cents: number;
}

export interface ActivitySummary {
  /**
   * Includes requests that have no outcome yet, so it can exceed the four outcomes below taken
   * together.
   */
  received: number;
  accepted: number;
  rejected: number;
  expired: number;
  cancelled: number;
  /**
   * Paid bookings dated inside the window, whatever their `status`. They may have been requested
   * before it, so this can exceed `accepted`.
   */
  completed: number;
  /**
   * Accepted out of accepted, rejected and expired; cancelled and waiting requests do not weigh on
   * it.
   */
  acceptance_pct: number | null;
  amount_cents: number;
  average_cents: number | null;
}

export interface ServiceTotal {
  name: string;
  count: number;
  amount_cents: number;
}

export interface ClientStats {
  total: number;
  returning: number;
  returning_pct: number | null;
  from_kavo: number;
  /** Not seen for a while, and not booked again. */
  away: number;
}

export interface DemandPeak {
  weekday: number;
  /** The even hour at which the two-hour slot starts. */
  hour: number;
  count: number;
}

/** Earned by the professional, whether or not the cash is declared yet. */
export const PAID_STATUSES: readonly SettlementStatus[] = [
  'awaiting_cash_declaration',
  'cash_declared',
  'settled',
];

type WithPayment = Pick<StatisticsBooking, 'payment'>;

export const isPaid = ({ payment }: WithPayment): boolean =>
  payment !== null && PAID_STATUSES.includes(payment.status);

export const isOnHold = ({ payment }: WithPayment): boolean => payment?.status === 'on_hold';

export const hasReceipt = (booking: WithPayment): boolean => isPaid(booking) || isOnHold(booking);

/**
 * Dates the money by completion, or by the planned start while no completion is recorded. Revenue
 * by month, the activity summary and the total on hold share it, so that a booking falls on the
 * same date in all three.
 */
const paidAt = (booking: StatisticsBooking): string =>
  booking.completed_at ?? booking.scheduled_start;

/**
 * `since` is in milliseconds since the epoch and inclusive; without it, bookings of any date
 * count.
 */
export function onHoldTotal(
  bookings: readonly StatisticsBooking[],
  since?: number,
): { count: number; amount_cents: number } {
  const total = { count: 0, amount_cents: 0 };
  for (const booking of bookings) {
    if (!isOnHold(booking)) continue;
    // Negated on purpose: an unreadable date gives NaN, for which `>=` is false, so the booking is
    // skipped. A plain `<` would let it through.
    if (since !== undefined && !(toMs(paidAt(booking)) >= since)) continue;
    total.count += 1;
    total.amount_cents += booking.payment?.amount_cents ?? 0;
  }
  return total;
}

/** The calendar day of an instant in the zone, "YYYY-MM-DD"; empty for one that cannot be read. */
export const dayKeyIn = (timeZone: string, instant: Instant): string =>
  Number.isNaN(toMs(instant)) ? '' : localDay(instant, timeZone);

/**
 * Stays empty for an unreadable instant, which then matches no month in `monthlyRevenue`.
 */
export const monthKeyIn = (timeZone: string, instant: Instant): string =>
  dayKeyIn(timeZone, instant).slice(0, 7);

/** The months that end with the present one, oldest first. */
export function lastMonths(timeZone: string, count: number, now: Instant): string[] {
  const [year = 0, month = 1] = monthKeyIn(timeZone, now).split('-').map(Number);
  return Array.from({ length: count }, (_, index) => {
    // Counting months from year 0 lets the subtraction cross a new year. For February 2026 and six
    // months, the first is 2026 * 12 + 1 - 5 = 24308, which is year 2025 with remainder 8, so
    // "2025-09".
    const months = year * 12 + (month - 1) - (count - 1 - index);
    const monthOfYear = (months % 12) + 1;
    return `${String(Math.floor(months / 12)).padStart(4, '0')}-${String(monthOfYear).padStart(2, '0')}`;
  });
}

export function monthlyRevenue(
  bookings: readonly StatisticsBooking[],
  timeZone: string,
  now: Instant,
  months = 6,
): MonthRevenue[] {
  // Filled with zeros beforehand, so that a month without earnings still shows. A Map keeps its
  // order of insertion, which makes the result oldest first.
  const byMonth = new Map<string, MonthRevenue>(
    lastMonths(timeZone, months, now).map((month) => [
      month,
      { month, count: 0, amount_cents: 0, payout_cents: 0, commission_cents: 0 },
    ]),
  );
  for (const booking of bookings) {
    if (!booking.payment || !isPaid(booking)) continue;
    const revenue = byMonth.get(monthKeyIn(timeZone, paidAt(booking)));
    // Paid outside the months listed, or at an unreadable time.
    if (!revenue) continue;
    revenue.count += 1;
    revenue.amount_cents += booking.payment.amount_cents;
    revenue.payout_cents += booking.payment.professional_payout_cents;
    revenue.commission_cents += booking.payment.commission_due_cents;
  }
  return [...byMonth.values()];
}

/** What became of a request; nothing yet when it still waits or was never confirmed. */
function outcome({
  status,
  accepted_at,
}: StatisticsBooking): 'accepted' | 'rejected' | 'expired' | 'cancelled' | null {
  // Accepted, then cancelled: the professional did say yes.
  if (accepted_at !== null) return 'accepted';
  // Reached without an acceptance time, so the status has to tell. "pending" and "unconfirmed"
  // fall to the default and count as received alone.
  switch (status) {
    case 'accepted':
    case 'in_progress':
    case 'completed':
    case 'disputed':
      return 'accepted';
    case 'rejected':
    case 'expired':
    case 'cancelled':
      // These statuses are also keys of `counts` in `activitySummary`, which adds to them by this
      // name.
      return status;
    default:
      return null;
  }
}

export function activitySummary(
  bookings: readonly StatisticsBooking[],
  now: Instant,
  days = 30,
): ActivitySummary {
  const end = toMs(now);
  const start = end - days * DAY_MS;
  // Both ends belong to the window. An unreadable instant becomes NaN, fails both comparisons and
  // stays out.
  const isInWindow = (instant: string) => {
    const ms = toMs(instant);
    return ms >= start && ms <= end;
  };

  const counts = { received: 0, accepted: 0, rejected: 0, expired: 0, cancelled: 0 };
  let completed = 0;
  let amount_cents = 0;
  for (const booking of bookings) {
    if (isInWindow(booking.created_at)) {
      counts.received += 1;
      const became = outcome(booking);
      if (became) counts[became] += 1;
    }
    // Judged apart from the request above, by the date of the money: a booking made 40 days ago
    // and completed yesterday adds to the earnings but not to `received`.
    if (booking.payment && isPaid(booking) && isInWindow(paidAt(booking))) {
      completed += 1;
      amount_cents += booking.payment.amount_cents;
    }
  }
  const { accepted, rejected, expired } = counts;
  return {
    ...counts,
    completed,
    amount_cents,
    acceptance_pct: percentage(accepted, accepted + rejected + expired),
    average_cents: completed === 0 ? null : Math.round(amount_cents / completed),
  };
}

/** The services that earned most, over all the bookings given. */
export function topServices(bookings: readonly StatisticsBooking[], limit = 5): ServiceTotal[] {
  // Keyed by the name that the booking carries, so different services under one name share a
  // total.
  const totals = new Map<string, ServiceTotal>();
  for (const booking of bookings) {
    if (!booking.payment || !isPaid(booking)) continue;
    const name = booking.service_name;
    const total = totals.get(name) ?? { name, count: 0, amount_cents: 0 };
    total.count += 1;
    total.amount_cents += booking.payment.amount_cents;
    totals.set(name, total);
  }
  return [...totals.values()]
    .sort(
      (a, b) =>
        b.amount_cents - a.amount_cents || b.count - a.count || compareNames(a.name, b.name),
    )
    .slice(0, limit);
}

/**
 * `returning` takes two visits or more. `away` takes a last visit at least `days` ago and no next
 * one; a client without a last visit gives NaN, which fails the comparison, and is not away.
 */
export function clientStats(
  clients: readonly StatisticsClient[],
  now: Instant,
  days = 45,
): ClientStats {
  const lastSeen = toMs(now) - days * DAY_MS;
  const returning = clients.filter((client) => client.visits >= 2).length;
  return {
    total: clients.length,
    returning,
    returning_pct: percentage(returning, clients.length),
    from_kavo: clients.filter((client) => client.from_kavo).length,
    away: clients.filter((client) => !client.next_visit && toMs(client.last_visit) <= lastSeen)
      .length,
  };
}

/** Weekday (0 is Sunday) and hour on the zone's clock; weekday -1 for an unreadable instant. */
export function localSlot(timeZone: string, instant: Instant): { weekday: number; hour: number } {
  const ms = toMs(instant);
  if (Number.isNaN(ms)) return { weekday: -1, hour: 0 };
  // Shifts the instant by the zone's offset and reads it with the UTC getters, so the zone of the
  // machine plays no part: 13:00Z at UTC+1 reads as 14.
  const wallClock = new Date(ms + offsetMs(ms, timeZone));
  return { weekday: wallClock.getUTCDay(), hour: wallClock.getUTCHours() };
}

/** Whether the professional is open when that hour starts. */
export function coversHour(
  windows: readonly AvailabilityWindow[],
  weekday: number,
  hour: number,
): boolean {
  // Times are compared as text, which works because both sides are zero-padded "HH:MM". Seconds
  // must be cut off: "18:00" sorts before "18:00:00", and the closing hour would pass as open. An
  // end of "00:00" would sort before any start, so it is read as "24:00".
  const time = `${String(hour).padStart(2, '0')}:00`;
  return windows.some((window) => {
    const end = window.end_time.slice(0, 5);
    return (
      window.weekday === weekday &&
      window.start_time.slice(0, 5) <= time &&
      time < (end === '00:00' ? '24:00' : end)
    );
  });
}

/** The two-hour slots that clients ask for, busiest first. */
export function demandPeaks(
  bookings: readonly StatisticsBooking[],
  timeZone: string,
  now: Instant,
  weeks = 8,
): DemandPeak[] {
  // Measured on when the request was made, not on when the visit takes place, so visits still to
  // come count. The status is not looked at: a rejected or expired request is demand as well.
  const since = toMs(now) - weeks * 7 * DAY_MS;
  const peaks = new Map<number, DemandPeak>();
  for (const booking of bookings) {
    if (toMs(booking.created_at) < since) continue;
    const { weekday, hour: startHour } = localSlot(timeZone, booking.scheduled_start);
    if (weekday < 0) continue;
    // Rounds down to the even hour, so 15 joins the slot of 14.
    const hour = startHour - (startHour % 2);
    // Unique for each slot, as the hour stays below 24: Monday at 14 gives 38.
    const key = weekday * 24 + hour;
    const peak = peaks.get(key) ?? { weekday, hour, count: 0 };
    peak.count += 1;
    peaks.set(key, peak);
  }
  // Equal counts go by weekday, from Sunday, then by hour, so the order does not depend on that of
  // the bookings.
  return [...peaks.values()].sort(
    (a, b) => b.count - a.count || a.weekday - b.weekday || a.hour - b.hour,
  );
}
