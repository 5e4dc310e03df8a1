import { dayBounds, hoursShown, itemBox, lanes, weekOf } from '.';

// Marrakech is one hour ahead of UTC on these days, and not during Ramadan.
const at = (clock: string, day = '2026-05-04', offset = '+01:00') =>
  Date.parse(`${day}T${clock}:00${offset}`);
const item = (from: string, to: string, key = from) => ({ key, start: at(from), end: at(to) });
const bounds = dayBounds('2026-05-04');

describe('lanes', () => {
  const placed = (...items: ReturnType<typeof item>[]) =>
    [...lanes(items).values()].map(({ lane, of }) => `${lane + 1}/${of}`);

  it.each([
    [
      'three that overlap, and one after them',
      [
        item('09:00', '10:00'),
        item('09:30', '11:00'),
        item('10:00', '10:30'),
        item('11:00', '12:00'),
      ],
      ['1/2', '2/2', '1/2', '1/1'],
    ],
    ['two that touch', [item('09:00', '10:00'), item('10:00', '11:00')], ['1/1', '1/1']],
    [
      'eight at once',
      Array.from({ length: 8 }, (_, n) => item('09:00', '10:00', String(n))),
      ['1/8', '2/8', '3/8', '4/8', '5/8', '6/8', '7/8', '8/8'],
    ],
  ])('%s', (_, items, expected) => expect(placed(...items)).toEqual(expected));
});

it.each([
  ['nothing known', [], [], [8, 20]],
  [
    'split opening hours',
    [
      [570, 720],
      [840, 1110],
    ],
    [],
    [9, 19],
  ],
  [
    'an early and a late entry',
    [[540, 1080]],
    [
      ['07:45', '08:00'],
      ['18:00', '18:10'],
    ],
    [7, 19],
  ],
  ['until midnight', [[540, 1440]], [], [9, 24]],
] as const)('shows the hours of a day: %s', (_, openings, entries, expected) => {
  const items = entries.map(([from, to]) => item(from, to));
  expect(hoursShown(openings, items, bounds)).toEqual(expected);
});

it('draws the part of a night that lies in the day', () => {
  const night = { start: at('23:00'), end: at('02:00', '2026-05-05') };
  expect(itemBox(night, bounds, 20)).toEqual({ top: 192, height: 61 });
  expect(itemBox(night, dayBounds('2026-05-05'), 0)).toEqual({ top: 0, height: 125 });
});

it('draws an entry by the clock on the nights when it changes', () => {
  // At 3:00 it is 2:00 again: two hours of work, one on the clock.
  const back = { start: at('01:30', '2026-02-15'), end: at('02:30', '2026-02-15', '+00:00') };
  expect(itemBox(back, dayBounds('2026-02-15'), 0)).toEqual({ top: 96, height: 61 });
  // At 2:00 it is 3:00.
  const forward = { start: at('01:30', '2026-03-22', '+00:00'), end: at('03:30', '2026-03-22') };
  expect(itemBox(forward, dayBounds('2026-03-22'), 0)).toEqual({ top: 96, height: 125 });
});

it.each(['2026-05-04', '2026-05-06', '2026-05-10'])('begins the week of %s on Monday', (day) =>
  expect(weekOf(day)).toEqual([
    '2026-05-04',
    '2026-05-05',
    '2026-05-06',
    '2026-05-07',
    '2026-05-08',
    '2026-05-09',
    '2026-05-10',
  ]),
);
