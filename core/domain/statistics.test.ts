/*
 * Runs the statistics, and the tips built from the same bookings, against one fixed moment in one
 * time zone. The builders give a completed booking, a payment and an unaccepted request dated
 * relative to that moment, and a case overrides the fields it is about. Edges are tested from both
 * sides: a millisecond beyond the window, a second before expiry, an hour at closing time.
 */
import { assistantTips } from './assistantTips';
import { DAY_MS } from './instants';
import {
  activitySummary,
  coversHour,
  isOnHold,
  isPaid,
  lastMonths,
  monthlyRevenue,
  type StatisticsBooking,
  type StatisticsClient,
  topServices,
} from './statistics';
import type { SettlementStatus } from './types';

/**
 * The cases need this zone at UTC+1 in June 2026: 23:30Z on 31 May must fall in June, and 13:00Z
 * must read as 14:00.
 */
const ZONE = 'Africa/Casablanca';
// A Wednesday.
const NOW = '2026-06-10T12:00:00Z';
/**
 * `ms` goes further into the past, so `daysAgo(30, 1)` lies one millisecond outside a window of 30
 * days.
 */
const daysAgo = (days: number, ms = 0) =>
  new Date(Date.parse(NOW) - days * DAY_MS - ms).toISOString();

/**
 * Without a payment by default, so a booking adds nothing to the earnings unless a case gives it
 * one. `changes` is spread last and wins.
 */
const aBooking = (changes: Partial<StatisticsBooking> = {}): StatisticsBooking => ({
  status: 'completed',
  created_at: daysAgo(5),
  expires_at: daysAgo(4),
  accepted_at: daysAgo(5),
  scheduled_start: daysAgo(2),
  completed_at: daysAgo(2),
  service_name: 'Coupe',
  payment: null,
  ...changes,
});
const aPayment = (amount_cents: number, status: SettlementStatus = 'settled') => ({
  status,
  amount_cents,
  professional_payout_cents: amount_cents - 100,
  commission_due_cents: 100,
});
/**
 * Clears `accepted_at` because an acceptance time outweighs the status: with it, a rejected
 * request would count as accepted.
 */
const aRequest = (status: StatisticsBooking['status']) =>
  aBooking({ status, accepted_at: null, completed_at: null });

it.each<[SettlementStatus, boolean, boolean]>([
  ['awaiting_cash_declaration', true, false],
  ['on_hold', false, true],
  ['not_due', false, false],
  ['void', false, false],
])('%s: paid %s, on hold %s', (status, paid, onHold) => {
  const booking = aBooking({ payment: aPayment(100, status) });
  expect([isPaid(booking), isOnHold(booking)]).toEqual([paid, onHold]);
});

it('sums up the requests and earnings of the last 30 days', () => {
  const summary = activitySummary(
    [
      aBooking({ created_at: daysAgo(30), payment: aPayment(10_000) }),
      aBooking({ created_at: daysAgo(30, 1), payment: aPayment(5_001) }),
      aBooking({ status: 'cancelled' }), // Accepted first.
      aRequest('cancelled'),
      aRequest('rejected'),
      aRequest('expired'),
      aRequest('pending'),
    ],
    NOW,
  );
  // The booking created 30 days and 1 ms ago is not received, yet its earnings count because it
  // was completed two days ago. Acceptance is 2 of 2 + 1 + 1, leaving out the cancelled and the
  // waiting request; 15,001 over two bookings is 7,500.5, rounded up.
  expect(summary).toEqual({
    received: 6,
    accepted: 2,
    rejected: 1,
    expired: 1,
    cancelled: 1,
    completed: 2,
    acceptance_pct: 50,
    amount_cents: 15_001,
    average_cents: 7_501,
  });
});

it('lists every month, also without earnings, by the day in the zone', () => {
  // Five months back from February crosses into the year before.
  expect(lastMonths(ZONE, 6, '2026-02-10T12:00:00Z')[0]).toBe('2025-09');
  // Half past midnight on the first of June in Morocco.
  const booking = aBooking({ completed_at: '2026-05-31T23:30:00Z', payment: aPayment(1_000) });
  expect(monthlyRevenue([booking], ZONE, NOW, 2)).toEqual([
    { month: '2026-05', count: 0, amount_cents: 0, payout_cents: 0, commission_cents: 0 },
    { month: '2026-06', count: 1, amount_cents: 1_000, payout_cents: 900, commission_cents: 100 },
  ]);
});

it('ranks services by amount, then count, then name', () => {
  const sales = [
    ['Brushing', 200],
    ['Épilation', 100],
    ['Épilation', 100],
    ['Coupe', 200],
    ['Barbe', 300],
  ] as const;
  const bookings = sales.map(([service_name, amount]) =>
    aBooking({ service_name, payment: aPayment(amount) }),
  );
  // Épilation, Brushing and Coupe tie at 200; Épilation leads them with two sales, and the name
  // settles the rest.
  expect(topServices(bookings, 4).map(({ name }) => name)).toEqual([
    'Barbe',
    'Épilation',
    'Brushing',
    'Coupe',
  ]);
});

it.each([
  ['00:00', 18, true],
  ['18:00:00', 18, false],
  ['18:00', 17, true],
  ['18:00', 8, false],
])('open from 09:00 to %s covers %i h: %s', (end_time, hour, expected) => {
  // An end of "00:00" means midnight, seconds are ignored, and the closing hour itself is no
  // longer covered.
  expect(coversHour([{ weekday: 1, start_time: '09:00', end_time }], 1, hour)).toBe(expected);
});

describe('assistantTips', () => {
  const tips = (bookings: StatisticsBooking[], clients: StatisticsClient[] = []) =>
    assistantTips({
      bookings,
      clients,
      availability: [6, 1, 2, 3, 4, 5].map((weekday) => ({
        weekday,
        start_time: '09:00',
        end_time: '18:00',
      })),
      now: NOW,
      timeZone: ZONE,
    });

  it('only suggests sharing the link to a professional without bookings', () => {
    // Exactly 45 days ago already counts as away, while the copy with a next visit does not, hence
    // a count of 1.
    const away = { visits: 1, from_kavo: true, last_visit: daysAgo(45), next_visit: null };
    expect(tips([])).toEqual([{ kind: 'shareLink' }]);
    expect(tips([], [away, { ...away, next_visit: NOW }])).toEqual([
      { kind: 'clientsAway', count: 1 },
      { kind: 'shareLink' },
    ]);
  });

  it('puts what waits for an answer first, and leaves out a request that has expired', () => {
    // Its default `expires_at` is four days past; the copy below that expires a second after `NOW`
    // is the one counted.
    const pending = aRequest('pending');
    expect(
      tips([
        aBooking({ payment: aPayment(100, 'awaiting_cash_declaration') }),
        pending,
        { ...pending, expires_at: '2026-06-10T12:00:01Z' },
      ]).slice(0, 2),
    ).toEqual([
      { kind: 'pending', count: 1 },
      { kind: 'toDeclare', count: 1 },
    ]);
  });

  it('speaks of acceptance only after three requests without a yes', () => {
    // Two accepted against two without a yes stays silent; a third refusal makes it 2 of 5, or 40
    // percent.
    const two = [aBooking(), aBooking(), aRequest('rejected'), aRequest('expired')];
    expect(tips(two)).not.toContainEqual(expect.objectContaining({ kind: 'acceptance' }));
    expect(tips([...two, aRequest('rejected')])).toContainEqual({ kind: 'acceptance', pct: 40 });
  });

  it('finds the busiest slot and the day on which nobody comes', () => {
    // 14:00 in Morocco, on Monday 1 June and the days after it, but not on Tuesday.
    const days = ['01', '01', '01', '03', '04', '05', '06', '06'];
    const bookings = days.map((day) => aBooking({ scheduled_start: `2026-06-${day}T13:00:00Z` }));
    // Monday leads with three bookings against two on Saturday. Sunday is empty too, but the
    // professional is not open then, so Tuesday is the quiet day.
    expect(tips(bookings)).toEqual([
      { kind: 'peak', weekday: 1, hour: 14, count: 3, covered: true },
      { kind: 'quietDay', weekday: 2 },
    ]);
  });
});
