/*
 * Checks both directions between edited windows and stored rows: splitting at midnight, joining
 * the halves again, and a round trip through both. Windows are written as short texts, which
 * `aWindow` parses and `written` prints.
 */
import { displayWindows, splitOvernight } from './openingWindows';
import type { AvailabilityWindow } from './types';

/** "1 09:00-18:00" */
const aWindow = (text: string): AvailabilityWindow => {
  const [weekday, times = ''] = text.split(' ');
  const [start_time = '', end_time = ''] = times.split('-');
  return { weekday: Number(weekday), start_time, end_time };
};
const written = ({ weekday, start_time, end_time }: AvailabilityWindow) =>
  `${weekday} ${start_time}-${end_time}`;

// An end of 00:00 means the day's end, so 00:00-00:00 is a whole day, whereas 10:00-10:00 is
// empty.
it.each([
  ['6 22:00-02:00', ['6 22:00-24:00', '0 00:00-02:00']],
  ['1 09:00:00-18:00:00', ['1 09:00-18:00']],
  ['1 20:00-00:00', ['1 20:00-24:00']],
  ['1 00:00-00:00', ['1 00:00-24:00']],
  ['1 10:00-10:00', []],
])('stores %s as %j', (edited, stored) => {
  expect(splitOvernight(aWindow(edited)).map(written)).toEqual(stored);
});

// A "+" marks a window shown as ending on the next day. The first case lists Sunday's row before
// Saturday's, so joining cannot rely on the input order.
it.each([
  ['a night as one window', ['0 00:00-02:00', '6 22:00-24:00'], ['6 22:00-02:00+']],
  ['an evening until midnight', ['1 20:00-24:00'], ['1 20:00-00:00+']],
  [
    'one continuation for the first of two evenings',
    ['1 18:00-24:00', '1 20:00-24:00', '2 00:00-02:00'],
    ['1 18:00-02:00+', '1 20:00-00:00+'],
  ],
  [
    'a whole open day after an evening',
    ['5 20:00-24:00', '6 00:00-24:00'],
    ['5 20:00-00:00+', '6 00:00-00:00+'],
  ],
  [
    'a day from midnight after an evening',
    ['1 20:00-24:00', '2 00:00-19:00'],
    ['1 20:00-00:00+', '2 00:00-19:00'],
  ],
  [
    'a night until the afternoon that another one follows',
    ['1 22:00-24:00', '2 00:00-13:00', '2 22:00-24:00'],
    ['1 22:00-13:00+', '2 22:00-00:00+'],
  ],
  [
    'a day and a half without a break',
    ['1 10:00-24:00', '2 00:00-12:00'],
    ['1 10:00-00:00+', '2 00:00-12:00'],
  ],
])('shows %s', (_, stored, shown) => {
  const windows = displayWindows(stored.map(aWindow));
  expect(windows.map((w) => written(w) + (w.overnight ? '+' : ''))).toEqual(shown);
});

it('loses no hour of a salon that never closes', () => {
  // Joining two full days would swallow 24 hours, so each must stay a window of its own.
  const stored = [0, 1, 2, 3, 4, 5, 6].map((day) => aWindow(`${day} 00:00-24:00`));
  expect(displayWindows(stored).flatMap(splitOvernight)).toEqual(stored);
});
