import {
  deadlineLabel,
  deadlineTimeLabel,
  requestExpiry,
  responseDeadline,
  responseIsSoon,
} from './bookingDeadlines';
import { DEFAULT_RULES } from './bookingRules';

const on = (time: string, day = '09') => `2025-06-${day}T${time}:00.000Z`;

it.each([
  [on('18:00'), on('16:00')],
  [on('12:15'), on('10:15')], // The cut-off leaves just 15 minutes to answer.
  [on('12:10'), on('12:10')],
  [on('10:00', '12'), on('10:00', '10')],
  [on('09:00'), on('09:00')], // Already past: born expired.
])('a request made at 10:00 for %s expires at %s', (start, expected) => {
  expect(requestExpiry(start, DEFAULT_RULES, on('10:00')).toISOString()).toBe(expected);
});

it.each([
  ['16:07', '18:00', '16:00', 2],
  ['16:53', '18:00', '16:45', 1],
  ['16:30', '18:00', '16:30', 2], // Half an hour counts as a whole one.
  ['19:00', '18:00', '19:00', 0],
])('an expiry at %s for %s is told as %s, %i h before', (expiry, start, at, hoursBefore) => {
  expect(responseDeadline(on(expiry), on(start))).toEqual({ at: on(at), hoursBefore });
});

it('calls a deadline soon during its last hour', () => {
  const soon = (now: string) => responseIsSoon({ at: on('16:00') }, on(now));
  expect([soon('15:00'), soon('15:01'), soon('16:00'), soon('16:01')]).toEqual([
    false,
    true,
    true,
    false,
  ]);
});

it('writes deadlines on the brand clock, in Latin digits and without a comma before the time', () => {
  expect(deadlineLabel(on('15:07'), 'fr')).toBe('lun. 9 juin 16:00');
  for (const locale of ['ar', 'en', 'es']) {
    expect(deadlineLabel(on('15:07'), locale)).toMatch(/[^,،] 16:00$/);
  }
  expect(deadlineTimeLabel(on('15:07'), 'ar')).toBe('16:07');
  expect(deadlineTimeLabel(on('23:05'), 'en')).toBe('00:05');
});
