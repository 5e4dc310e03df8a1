import { requestDay } from './requestDay';

it.each([
  ['2026-05-04', '2026-05-04'],
  ['2026-05-03', null],
  ['2026-02-30', null],
  ['2026-13-45', null],
  ['2026-5-4', null],
  [['2026-05-05'], null],
])('takes %s from a link as %s', (text, day) => {
  expect(requestDay(text, '2026-05-04')).toBe(day);
});
