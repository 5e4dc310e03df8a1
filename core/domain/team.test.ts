/*
 * Checks when one more booking fits beside others, by seats, by member and when it must be alone.
 */
import { seatIsFree, type BusyInterval } from './team';

const aBusy = (start: number, end: number, fields: Partial<BusyInterval> = {}): BusyInterval => ({
  start,
  end,
  member: null,
  wide: false,
  ...fields,
});

// Hours stand in for instants.
it.each<[string, BusyInterval[], [number, number], number, boolean]>([
  ['right after a booking', [aBusy(10, 11)], [11, 12], 1, true],
  ['during a booking', [aBusy(10, 11)], [10.5, 11.5], 1, false],
  ['beside a booking, with a second seat', [aBusy(10, 11)], [10.5, 11.5], 2, true],
  ['over two that follow each other', [aBusy(10, 10.5), aBusy(10.5, 11)], [10, 11], 2, true],
  ['over two that cross', [aBusy(10, 10.7), aBusy(10.5, 11)], [10, 11], 2, false],
  ['while the whole team is closed', [aBusy(10, 11, { wide: true })], [10, 11], 9, false],
])('one more booking %s', (_, busy, [start, end], capacity, expected) => {
  // Two that follow each other never run together, so one of two seats stays free; the crossing
  // pair fills both from 10.5 to 10.7.
  expect(seatIsFree(busy, start, end, capacity)).toBe(expected);
});

it('keeps a member to one booking, and an exclusive booking alone', () => {
  const busy = [aBusy(10, 11, { member: 'a' })];
  // A seat is free, but this member is taken; the last case fails on overlap alone, whatever the
  // capacity.
  expect(seatIsFree(busy, 10, 11, 2, 'a')).toBe(false);
  expect(seatIsFree(busy, 10, 11, 2, 'b')).toBe(true);
  expect(seatIsFree(busy, 10, 11, 2, null, true)).toBe(false);
});
