import { timeGroups } from './timeGroups';

const slotsAt = (...times: string[]) =>
  times.map((time) => ({
    slot_start: `2026-05-05T${time}:00.000Z`,
    slot_end: `2026-05-05T${time}:30.000Z`,
  }));

// In May, Marrakech is an hour ahead of UTC.
it('parts the day at noon and at 18:00 in Marrakech', () => {
  const groups = timeGroups(slotsAt('10:59', '11:00', '16:59', '17:00'), null, 0);
  expect(groups.map(({ part, slots }) => [part, slots.length])).toEqual([
    ['morning', 1],
    ['afternoon', 2],
    ['evening', 1],
  ]);
});

it.each([
  ['the current part of the day', null, '2026-05-05T19:00:00Z', 'evening'],
  ['the first one, when the current one is full', null, '2026-05-05T14:00:00Z', 'morning'],
  ['that of the chosen time', '2026-05-05T18:30:00.000Z', '2026-05-05T08:00:00Z', 'evening'],
  [
    'not that of a time on another day',
    '2026-05-06T18:30:00.000Z',
    '2026-05-05T08:00:00Z',
    'morning',
  ],
])('opens %s', (_, chosen, now, part) => {
  const groups = timeGroups(slotsAt('08:00', '18:30'), chosen, now);
  expect(groups.filter(({ opensByItself }) => opensByItself).map((group) => group.part)).toEqual([
    part,
  ]);
});
