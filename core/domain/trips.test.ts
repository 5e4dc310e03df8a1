/*
 * Checks the moves and steps of a trip, the age limits of a position, the promised arrival and the
 * dates of a series.
 */
import { seriesStart } from './series';
import { arrivalWindow, canMoveTrip, fixFreshness, tripStepOf } from './trips';

it('lets a professional turn back, but not leave a job that has started', () => {
  expect(canMoveTrip('en_route', 'confirmed')).toBe(true);
  expect(canMoveTrip('started', 'cancelled')).toBe(false);
});

it.each([
  ['disputed', null, 'completed'],
  ['accepted', 'arrived', 'arrived'],
  ['accepted', 'stopped', 'confirmed'],
  ['in_progress', 'arrived', 'started'],
  ['expired', 'en_route', 'cancelled'],
] as const)('a booking %s at stage %s is %s', (booking_status, stage, step) => {
  // The stage matters while the booking is open; once it is in progress or over, the booking
  // status alone decides.
  expect(tripStepOf({ booking_status, stage })).toBe(step);
});

it.each([
  [-5000, 'live'],
  [60_000, 'live'],
  [60_001, 'delayed'],
  [180_000, 'delayed'],
  [180_001, 'lost'],
])('a position %i ms old is %s', (age, freshness) => {
  const now = Date.parse('2026-05-04T10:00:00Z');
  // A negative age, from a position stamped slightly ahead of `now`, still counts as live; each
  // limit belongs to the fresher side.
  expect(fixFreshness(new Date(now - age).toISOString(), now)).toBe(freshness);
});

it('has no position without a readable time', () => {
  expect([fixFreshness(null), fixFreshness('yesterday')]).toEqual(['none', 'none']);
});

it.each([
  [600, 9, 16],
  [0, 1, 6],
])('promises an arrival %i s away after %i to %i minutes', (eta, from, to) => {
  // For 600 s the bounds are 600 * 9 / 600 = 9 and 600 * 13 / 600 + 3 = 16; for 0 s the minimum of
  // 1 and the gap of 5 apply.
  const window = arrivalWindow(eta, 0, 'live');
  expect([window?.from.getTime(), window?.to.getTime()]).toEqual([from * 60_000, to * 60_000]);
});

it('promises nothing on an old position or without an estimate', () => {
  expect(arrivalWindow(600, 0, 'delayed')).toBeNull();
  expect(arrivalWindow(-1, 0, 'live')).toBeNull();
  expect(arrivalWindow(null, 0, 'live')).toBeNull();
});

it.each([
  ['monthly', 1, '2026-01-31'],
  ['monthly', 2, '2026-02-28'],
  ['monthly', 3, '2026-03-31'],
  ['biweekly', 3, '2026-02-28'],
  ['weekly', 11, '2026-04-11'],
] as const)('a %s series from 31 January has visit %i on %s', (frequency, index, day) => {
  // Visit 3 is back on the 31st, so months count from the first visit, not from the shortened
  // February one.
  const visit = seriesStart(new Date(2026, 0, 31, 9, 30), frequency, index);
  expect(visit).toEqual(new Date(`${day}T09:30`));
});
