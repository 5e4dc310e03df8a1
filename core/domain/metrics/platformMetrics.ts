/*
 * Turns bookings into figures over time: counts and rates for the last days, sums per calendar
 * day, and requests per category beside the period before. `now` is passed in by the caller, so
 * that one report can use the same moment throughout. Two kinds of day are in use: `lastDays` and
 * `dailySeries` go by calendar days in a zone and must be given the same one, while
 * `growthByDomain` and `launchMetrics` count spans of `DAY_MS` back from `now`.
 */
import { compareNames } from '@/core/domain/formatters';
import { DAY_MS, toMs } from '@/core/domain/instants';
import {
  customersOf,
  type MetricsBooking,
  withoutExcluded,
} from '@/core/domain/metrics/metricsBookings';
import { percentage } from '@/core/domain/percentage';
import { dayKeyIn } from '@/core/domain/statistics';
import type { BookingStatus, Instant } from '@/core/domain/types';
import { addDays } from '@/core/domain/zonedTime';

export interface LaunchMetrics {
  requests: number;
  accepted: number;
  completed: number;
  expired: number;
  rejected: number;
  cancelledByCustomer: number;
  cancelledByProfessional: number;
  customers: number;
  returningCustomers: number;
  /**
   * Null without requests, as `completionRate` is without accepted bookings: no rate is not a rate
   * of 0.
   */
  acceptanceRate: number | null;
  completionRate: number | null;
}

export interface DomainGrowth {
  name: string;
  current: number;
  previous: number;
  delta: number;
}

/** Bookings that count as activity: unlike `isActive`, those already done are among them. */
export const ACTIVE_STATUSES: readonly BookingStatus[] = [
  'pending',
  'accepted',
  'in_progress',
  'completed',
  'disputed',
];

/** The days that end with today in the zone, oldest first. */
export function lastDays(timeZone: string, n: number, now: Instant): string[] {
  const today = dayKeyIn(timeZone, now);
  // For n = 3 the offsets are -2, -1 and 0, which puts today last.
  return Array.from({ length: n }, (_, index) => addDays(today, index - (n - 1)));
}

/** One sum per day; `pick` says when an item counts and for how much (1 unless it says). */
export function dailySeries<Item>(
  items: readonly Item[],
  dayKeys: readonly string[],
  timeZone: string,
  pick: (item: Item) => { at: Instant | null | undefined; value?: number } | null,
): number[] {
  // Every day starts at 0, so a day without items keeps its place in the series.
  const totals = new Map(dayKeys.map((day) => [day, 0]));
  for (const item of items) {
    const picked = pick(item);
    if (!picked?.at) continue;
    const day = dayKeyIn(timeZone, picked.at);
    // A day that is not among the keys has no total here, and its item is left out.
    const total = totals.get(day);
    if (total !== undefined) totals.set(day, total + (picked.value ?? 1));
  }
  return dayKeys.map((day) => totals.get(day) ?? 0);
}

/** Which trades grow: the requests of the last days beside those of as many days before. */
export function growthByDomain(
  bookings: readonly MetricsBooking[],
  now: Instant,
  days = 30,
): DomainGrowth[] {
  const period = days * DAY_MS;
  const domains = new Map<string, DomainGrowth>();
  for (const { category_name: name, created_at } of bookings) {
    const age = toMs(now) - toMs(created_at);
    // The range is tested inside a negation so that an age of NaN is skipped too. With 30 days, an
    // age of exactly 30 days falls in the previous period and one of 60 days in neither.
    if (!name || !(age >= 0 && age < 2 * period)) continue;
    const domain = domains.get(name) ?? { name, current: 0, previous: 0, delta: 0 };
    domain[age < period ? 'current' : 'previous'] += 1;
    domain.delta = domain.current - domain.previous;
    domains.set(name, domain);
  }
  // The largest growth comes first; equal growth is settled by the current count, then by name, so
  // the order does not hang on the input.
  return [...domains.values()].sort(
    (a, b) => b.delta - a.delta || b.current - a.current || compareNames(a.name, b.name),
  );
}

/** Null when the earlier count is too small for a percentage to mean anything. */
export const growthPercent = (current: number, previous: number, minBase = 5): number | null =>
  previous < minBase ? null : percentage(current - previous, previous);

export function launchMetrics(
  bookings: readonly MetricsBooking[],
  excluded: ReadonlySet<string>,
  now: Instant,
  days = 30,
): LaunchMetrics {
  const since = toMs(now) - days * DAY_MS;
  const requests = withoutExcluded(bookings, excluded).filter(
    (booking) => toMs(booking.created_at) >= since,
  );
  const withStatus = (status: BookingStatus) =>
    requests.filter((booking) => booking.status === status);

  // Goes by the acceptance date, not the status: a booking accepted and later completed or
  // cancelled still counts.
  const accepted = requests.filter((booking) => booking.accepted_at !== null).length;
  const completed = withStatus('completed');
  // A cancellation by neither of the two parties is in neither count below.
  const cancelled = withStatus('cancelled');
  // With 10 requests, 8 accepted and 6 completed, the rates are 80 and 75: completion is measured
  // against accepted bookings, not against requests.
  return {
    requests: requests.length,
    accepted,
    completed: completed.length,
    expired: withStatus('expired').length,
    rejected: withStatus('rejected').length,
    cancelledByCustomer: cancelled.filter((it) => it.cancelled_by === it.customer_id).length,
    cancelledByProfessional: cancelled.filter((it) => it.cancelled_by === it.professional_id)
      .length,
    customers: customersOf(requests).all,
    returningCustomers: customersOf(completed).returning,
    acceptanceRate: percentage(accepted, requests.length),
    completionRate: percentage(completed.length, accepted),
  };
}
