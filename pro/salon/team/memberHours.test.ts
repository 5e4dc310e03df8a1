import { hoursDraft, hoursToSave, orderToSave } from './memberHours';

const part = (day: number, start: string, end: string) => ({ day, start, end });
const stored = [
  part(1, '09:00:00', '12:00:00'),
  part(1, '14:00:00', '18:00:00'),
  part(2, '10:00', '17:00'),
];
const split = [part(1, '09:00', '12:00'), part(1, '14:00', '18:00')];

it.each([
  ['nothing', {}, [...split, part(2, '10:00', '17:00')]],
  ['another day', { 2: { end: '16:00' } }, [...split, part(2, '10:00', '16:00')]],
  [
    'the day in two parts',
    { 1: { end: '13:00' } },
    [part(1, '09:00', '13:00'), part(2, '10:00', '17:00')],
  ],
  ['both days off', { 1: { isOn: false }, 2: { isOn: false } }, []],
] as const)('saves a week after a change of %s', (_, changes, expected) => {
  const week = hoursDraft(stored).map((draft, day) => ({
    ...draft,
    ...(changes as Record<number, object>)[day],
  }));
  expect(hoursToSave(week, stored)).toEqual(expected);
});

it.each([
  ['007', 7],
  ['', 0],
  ['100', 100],
  ['101', 5],
  ['1.5', 5],
])('an order of "%s" is saved as %d', (typed, saved) => {
  expect(orderToSave(typed, 5)).toBe(saved);
});
