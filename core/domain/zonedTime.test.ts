/*
 * Checks the conversions between UTC and a zone's wall clock, and the day arithmetic built on
 * them. Morocco's clock is one hour ahead of UTC except around Ramadan, so the dates sit on both
 * sides of those changes. `zonedTime` and `brandTime` are held to the same answers where both
 * offer a conversion. The last two tests alter `Intl` and load the modules afresh, then put it
 * back in `finally` so that other tests see the real one.
 */
import { zonedDay, zonedHm, zonedToUtc } from './brandTime';
import { addDays, localDay, overlaps, weekdayOf, zonedTimeToUtc } from './zonedTime';

// On 23 February 02:30 occurs at 01:30Z and again at 02:30Z. On 6 April the clock jumps from 02:00
// to 03:00, so 02:30 never shows: the first guess is 01:30Z, where the offset is still 0, and the
// result is 02:30Z.
it.each([
  ['2025-06-01', '09:00', '2025-06-01T08:00:00.000Z'],
  ['2025-03-01', '09:00:00', '2025-03-01T09:00:00.000Z'], // Ramadan: no hour ahead.
  ['2025-03-01', '24:00', '2025-03-02T00:00:00.000Z'],
  ['2025-02-23', '02:30', '2025-02-23T02:30:00.000Z'], // Happens twice: the later one.
  ['2025-04-06', '02:30', '2025-04-06T02:30:00.000Z'], // Skipped by the clock.
  ['2025-04-06', '03:00', '2025-04-06T02:00:00.000Z'],
])('%s at %s is %s', (day, time, expected) => {
  expect(zonedTimeToUtc(day, time).toISOString()).toBe(expected);
  expect(new Date(zonedToUtc(day, time)).toISOString()).toBe(expected);
});

it('reads the day from the brand clock, midnight included', () => {
  expect(localDay('2025-06-01T23:30:00Z')).toBe('2025-06-02');
  // 23:00Z is 00:00 on the next day in Morocco. An engine that writes midnight as 24 would give
  // the wrong hour or day here.
  const midnight = Date.parse('2025-06-01T23:00:00Z');
  expect([localDay(midnight), zonedDay(midnight), zonedHm(midnight)]).toEqual([
    '2025-06-02',
    '2025-06-02',
    '00:00',
  ]);
});

it('counts days by the calendar', () => {
  expect(addDays('2024-02-28', 1)).toBe('2024-02-29');
  expect(addDays('2025-01-01', -1)).toBe('2024-12-31');
  expect(weekdayOf('2025-06-01')).toBe(0);
  // The first interval ends where the second begins, so they only touch. Starting at 9 instead
  // makes them share one unit.
  expect(overlaps(0, 10, 10, 20)).toBe(false);
  expect(overlaps(0, 10, 9, 20)).toBe(true);
});

it('shows a time even on a phone without zone data', () => {
  const original = Intl.DateTimeFormat;
  try {
    Intl.DateTimeFormat = function () {
      throw new RangeError('Invalid time zone');
    } as unknown as typeof Intl.DateTimeFormat;
    // A fresh module registry makes the module run its setup again under the broken `Intl`; a copy
    // loaded earlier could still hold a working formatter.
    jest.isolateModules(() => {
      const brandTime = jest.requireActual<typeof import('./brandTime')>('./brandTime');
      // Without zone data a fixed hour is added, even on this Ramadan day, for which the zone data
      // would give 09:00.
      expect(brandTime.zonedHm(Date.parse('2025-03-01T09:00:00Z'))).toBe('10:00');
    });
  } finally {
    Intl.DateTimeFormat = original;
  }
});

// The second row turns "03/01/2025, 21:05" into "03/01/2025, 9:05 PM", the form of a phone whose
// own settings override the requested 24 hours.
it.each([
  ['gives no parts of a date', (text: string) => text],
  ['insists on twelve hours', (text: string) => text.replace('21:', '9:') + ' PM'],
])('reads the clock of a phone that %s', (_what, written) => {
  const { prototype } = Intl.DateTimeFormat;
  // Descriptors are saved rather than values, because `format` is a getter on the prototype and
  // reading it there would fail.
  const original = Object.getOwnPropertyDescriptors(prototype);
  try {
    Reflect.deleteProperty(prototype, 'formatToParts');
    Object.defineProperty(prototype, 'format', {
      configurable: true,
      // The original getter is called with the current formatter as `this`, so its zone and
      // options still apply; only the finished text is rewritten.
      get(this: Intl.DateTimeFormat) {
        const own = original.format.get?.call(this) as (ms: number) => string;
        return (ms: number) => written(own(ms));
      },
    });
    jest.isolateModules(() => {
      const brandTime = jest.requireActual<typeof import('./brandTime')>('./brandTime');
      const zonedTime = jest.requireActual<typeof import('./zonedTime')>('./zonedTime');
      // Ramadan: no hour ahead.
      const evening = Date.parse('2025-03-01T21:05:00Z');
      expect(brandTime.zonedHm(evening)).toBe('21:05');
      expect(zonedTime.offsetMs(evening, 'Africa/Casablanca')).toBe(0);
    });
  } finally {
    // Brings back the getter and the deleted `formatToParts` together.
    Object.defineProperties(prototype, original);
  }
});
