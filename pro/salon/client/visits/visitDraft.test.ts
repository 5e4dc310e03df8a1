import { isReturnDay, isVisitDay } from './visitDraft';

const today = '2026-03-05';

it.each([
  ['2026-03-05', true],
  ['2026-03-06', false],
  ['2026-02-31', false],
  ['2026-3-5', false],
  ['05/03/2026', false],
])('a visit on %s: %s', (date, isTaken) => {
  expect(isVisitDay(date, today)).toBe(isTaken);
});

it.each([
  ['', true, true],
  ['2026-03-05', true, true],
  ['2026-03-04', false, true],
  ['2026-02-31', false, false],
])('a return on "%s": for a new visit %s, for a correction %s', (day, isNew, isCorrection) => {
  expect([isReturnDay(day, today, true), isReturnDay(day, today, false)]).toEqual([
    isNew,
    isCorrection,
  ]);
});
