/*
 * Checks the platform's figures, the watch list and the growth ladder against bookings built
 * around one fixed moment. Most cases sit on a boundary: exactly 30 days ago, a clock change, the
 * smallest base for a percentage. `aBooking` supplies a completed booking, and each test overrides
 * only what it is about, so a changed default can shift several expectations at once.
 */
import { currentStage, currentValue, growthMetrics, type GrowthMetrics } from './growthMetrics';
import { DAY_MS, HOUR_MS } from '../instants';
import type { MetricsBooking } from './metricsBookings';
import {
  dailySeries,
  growthByDomain,
  growthPercent,
  lastDays,
  launchMetrics,
} from './platformMetrics';
import { watchList } from './watchList';

const NOW = '2026-06-10T12:00:00Z';
const ago = (ms: number) => new Date(Date.parse(NOW) - ms).toISOString();

const aBooking = (changes: Partial<MetricsBooking> = {}): MetricsBooking => ({
  customer_id: 'customer',
  professional_id: 'pro',
  status: 'completed',
  created_at: ago(10 * DAY_MS),
  accepted_at: ago(10 * DAY_MS),
  cancelled_at: null,
  expires_at: ago(9 * DAY_MS),
  updated_at: ago(9 * DAY_MS),
  scheduled_start: ago(8 * DAY_MS),
  scheduled_end: ago(8 * DAY_MS - HOUR_MS),
  completed_at: ago(8 * DAY_MS),
  total_cents: 10_000,
  customer_first_name: 'Salma',
  category_name: 'Plomberie',
  ...changes,
});
const nobody = new Set<string>();

it('counts by calendar day across a clock change', () => {
  // Morocco's clock goes back an hour on 15 February 2026.
  const days = lastDays('Africa/Casablanca', 3, '2026-02-16T23:30:00Z');
  expect(days).toEqual(['2026-02-14', '2026-02-15', '2026-02-16']);
  // Before the change the local clock is an hour ahead of UTC, so 23:30 on the 14th already
  // belongs to the 15th. An item without a value counts as 1, and null is skipped.
  const items = [{ at: '2026-02-14T23:30:00Z' }, { at: '2026-02-16T10:00:00Z', value: 5 }, null];
  expect(dailySeries(items, days, 'Africa/Casablanca', (item) => item)).toEqual([0, 1, 5]);
});

it('takes a booking of exactly 30 days ago into the launch, but not into the present period', () => {
  // The launch figures include the boundary, while growth by domain puts it into the previous
  // period.
  const booking = aBooking({ created_at: ago(30 * DAY_MS) });
  expect(launchMetrics([booking], nobody, NOW)).toMatchObject({ requests: 1, completionRate: 100 });
  expect(launchMetrics([booking], new Set(['pro']), NOW)).toMatchObject({
    requests: 0,
    acceptanceRate: null,
  });
  expect(growthByDomain([booking], NOW)).toEqual([
    { name: 'Plomberie', current: 0, previous: 1, delta: -1 },
  ]);
});

// A base of 4 is too small for a percentage, while 5 gives one: (3 - 5) / 5 is -40 %.
it.each([
  [7, 4, null],
  [3, 5, -40],
  [10, 8, 25],
])('growth to %i from %i: %s', (current, previous, expected) => {
  expect(growthPercent(current, previous)).toBe(expected);
});

it('lists the accounts to watch, the busiest first', () => {
  const cancelled = aBooking({
    status: 'cancelled',
    cancelled_by: 'customer',
    cancelled_at: ago(7 * DAY_MS),
  });
  // Same customer as the cancellations, so both signals gather under one account; the other
  // professional keeps these out of the count for `pro`.
  const burst = aBooking({ created_at: ago(DAY_MS), professional_id: 'other' });
  const unanswered = aBooking({ status: 'expired', customer_id: 'x', expires_at: ago(0) });
  const pending = (start: string, end: string) =>
    aBooking({
      customer_id: 'twice',
      status: 'pending',
      scheduled_start: `2026-06-12T${start}:00Z`,
      scheduled_end: `2026-06-12T${end}:00Z`,
    });
  // The middle booking, 10:30 to 11:30, overlaps both others, which do not touch each other; all
  // three count, although they are given out of order.
  const entries = watchList(
    [
      ...[unanswered, unanswered, unanswered],
      ...[cancelled, cancelled, cancelled],
      ...[burst, burst, burst, burst],
      ...[pending('11:15', '12:00'), pending('10:00', '11:00'), pending('10:30', '11:30')],
    ],
    nobody,
    NOW,
  );
  expect(entries.map(({ id, signals }) => [id, signals])).toEqual([
    [
      'customer',
      [
        { kind: 'cancellations', count: 3 },
        { kind: 'burst', count: 4 },
      ],
    ],
    ['twice', [{ kind: 'overlap', count: 3 }]],
    ['pro', [{ kind: 'unanswered', count: 3 }]],
  ]);
});

it('measures growth over the completed bookings', () => {
  // Exactly 30 days old, so it counts as previous but still within the 90 days for returning
  // customers: one of two came back, hence 50.
  const before = aBooking({ completed_at: ago(30 * DAY_MS), customer_id: 'once' });
  expect(growthMetrics([aBooking(), aBooking(), before], nobody, NOW)).toEqual({
    activePros: 1,
    completed30: 2,
    completedPrev30: 1,
    growthPct: 100,
    volume30Cents: 20_000,
    averageTicketCents: 10_000,
    returningRate: 50,
    revenue30Cents: 0,
  });
});

describe('the growth ladder', () => {
  const nothing = growthMetrics([], nobody, NOW);
  // Needs `growthPct` as well, since the second stage would otherwise hold it back.
  const everything: GrowthMetrics = {
    ...nothing,
    activePros: 15_000,
    completed30: 150_000,
    returningRate: 50,
    growthPct: 15,
    revenue30Cents: 8_000_000_000,
  };
  // Columns: metrics, stage, number of targets, progress in percent and investor value. In the
  // second row, 5 of 5 and 10 of 20 average 75 %, three quarters of the way from 1 to 3 million.
  it.each([
    [nothing, 'lancement', 2, 0, 1_000_000],
    [{ ...nothing, activePros: 5, completed30: 10 }, 'lancement', 2, 75, 2_500_000],
    [everything, '1md', 0, 100, 10_000_000_000],
  ])('stands where the first target is missed (%#)', (metrics, id, targets, pct, investorDh) => {
    expect(currentStage(metrics).stage.id).toBe(id);
    expect(currentStage(metrics).targets).toHaveLength(targets);
    expect(currentValue(metrics)).toMatchObject({ progressPct: pct, investorDh });
  });

  it('values a sale by the yearly revenue, never below the floor', () => {
    expect(currentValue(nothing)).toMatchObject({ saleLowDh: 50_000, saleHighDh: 300_000 });
    // 10,000,000 cents are 100,000 DH in 30 days and 1,200,000 DH a year, of which the sale range
    // takes two and four times.
    expect(currentValue({ ...nothing, revenue30Cents: 10_000_000 })).toMatchObject({
      saleLowDh: 2_400_000,
      saleHighDh: 4_800_000,
    });
  });
});
