import { displayWindows } from '@/core/domain/openingWindows';
import type { AvailabilityWindow } from '@/core/domain/types';

import {
  haveSameHours,
  openDays,
  separateHours,
  setPause,
  setTime,
  shareHours,
  toggleDay,
} from './hoursEdits';
import { EMPTY, HALF_HOURS, initialEditor, problem, toWindows, type Hours } from './weeklyHours';

/** "1 09:00-18:00" */
const aWindow = (text: string): AvailabilityWindow => {
  const [weekday, times = ''] = text.split(' ');
  const [start_time = '', end_time = ''] = times.split('-');
  return { weekday: Number(weekday), start_time, end_time };
};
const written = (windows: readonly AvailabilityWindow[] | null) =>
  windows?.map(({ weekday, start_time, end_time }) => `${weekday} ${start_time}-${end_time}`);

const editorFor = (...stored: string[]) => initialEditor(displayWindows(stored.map(aWindow)));

/** "09:00-18:00", with a pause "09:00-12:30 14:00-18:00". */
const hours = (text: string): Hours => {
  const [first = '', second] = text.split(' ');
  const [start = '', end = ''] = first.split('-');
  if (second === undefined) return { start, end, pause: null };
  const [to = '', closing = ''] = second.split('-');
  return { start, end: closing, pause: { from: end, to } };
};

const time = (half: number) => HALF_HOURS[half] ?? '24:00';
const randomBelow = (seed: number) => (below: number) =>
  (seed = (seed * 48271) % 2147483647) % below;

it.each([
  ['a pause', '1 09:00-12:30', '1 14:00-18:00'],
  ['a night', '1 22:00-24:00', '2 00:00-02:00'],
  ['an evening until midnight', '1 20:00-24:00'],
  ['a salon that never closes', ...[1, 2, 3, 4, 5, 6, 0].map((day) => `${day} 00:00-24:00`)],
  [
    'a pause over midnight, before a day of its own',
    '1 20:00-23:30',
    '2 00:30-02:00',
    '2 09:00-18:00',
  ],
  ['a third range', '2 09:00-12:00', '2 14:00-16:00', '2 17:00-19:00'],
  ['ranges that touch', '3 09:00-12:00', '3 12:00-18:00'],
  ['a day without a break after a night', '5 10:00-24:00', '6 00:00-12:00'],
  ['nothing at all'],
])('stores %s as it was', (_, ...stored) => {
  const editor = editorFor(...stored);
  expect(written(toWindows(editor))).toEqual(stored);
});

it('keeps a third range until its own day is edited', () => {
  const third = ['2 09:00-12:00', '2 14:00-16:00', '2 17:00-19:00'];
  const editor = editorFor(...third, '5 09:00-18:00');
  const friday = setTime(editor, 5, 'end', '17:00');
  expect(written(toWindows(friday))).toEqual([...third, '5 09:00-17:00']);
  const tuesday = setTime(editor, 2, 'start', '10:00');
  expect(written(toWindows(tuesday))).toEqual(['2 10:00-12:00', '2 14:00-16:00', '5 09:00-18:00']);
});

it('loses no hour of any week that was stored', () => {
  const random = randomBelow(7);
  for (let round = 0; round < 500; round += 1) {
    const stored = [0, 1, 2, 3, 4, 5, 6].flatMap((weekday) => {
      const edges = Array.from({ length: 2 * random(5) }, () =>
        random(4) ? random(49) : random(2) * 48,
      );
      const sorted = [...new Set(edges)].sort((a, b) => a - b);
      return Array.from(
        { length: Math.floor(sorted.length / 2) },
        (_, index) =>
          `${weekday} ${time(sorted[2 * index] ?? 0)}-${time(sorted[2 * index + 1] ?? 0)}`,
      );
    });
    expect(written(toWindows(editorFor(...stored)))?.sort()).toEqual(stored.sort());
  }
});

it.each([
  ['09:00-18:00', null],
  ['22:00-02:00', null],
  ['00:00-00:00', null],
  ['10:00-10:00', 'missing'],
  ['10:00-', 'missing'],
  ['-', 'missing'],
  ['09:00-12:00 14:00-18:00', null],
  ['20:00-23:30 00:30-02:00', null],
  ['09:00-09:00 14:00-18:00', 'pause'],
  ['09:00-12:00 12:00-18:00', 'pause'],
  ['09:00-12:00 18:00-18:00', 'pause'],
  ['09:00-19:00 20:00-18:00', 'pause'],
  ['09:00- -18:00', 'pause'],
])('finds in %s: %s', (text, expected) => {
  expect(problem(hours(text))).toBe(expected);
});

it.each([
  [
    'a pause over midnight',
    '1 09:00-18:00',
    '20:00-23:30 00:30-02:00',
    ['1 20:00-23:30', '2 00:30-02:00'],
  ],
  ['Saturday’s night', '6 09:00-18:00', '21:00-03:00', ['6 21:00-24:00', '0 00:00-03:00']],
  ['the whole day', '1 09:00-18:00', '00:00-00:00', ['1 00:00-24:00']],
  ['no closing time', '1 09:00-18:00', '09:00-', undefined],
  ['no time at all', '1 09:00-18:00', '-', undefined],
])('stores %s', (_, stored, edited, expected) => {
  const editor = { ...editorFor(stored), shared: hours(edited) };
  expect(written(toWindows(editor))).toEqual(expected);
});

it('never offers the same time twice where a night runs into the next day', () => {
  const editor = setTime(editorFor('1 22:00-24:00', '2 09:00-18:00'), 1, 'end', '10:00');
  expect(written(toWindows(editor))).toEqual(['1 22:00-24:00', '2 00:00-09:00', '2 09:00-18:00']);
});

it('closes no day that was left open, whatever the nights around it', () => {
  const random = randomBelow(11);
  const draw = (from: number, to: number) => time(from + random(to - from));
  for (let round = 0; round < 500; round += 1) {
    const days = [0, 1, 2, 3, 4, 5, 6].map((weekday) => {
      const day: Hours = { start: draw(12, 48), end: draw(0, 48), pause: null };
      if (random(3) === 0) day.pause = { from: draw(0, 48), to: draw(0, 48) };
      return [weekday, { ...day, open: random(3) > 0 && !problem(day) }] as const;
    });
    const week = Object.fromEntries(days);
    const stored = toWindows({ week, same: false, shared: EMPTY });
    const readBack = initialEditor(displayWindows(stored!));
    expect(written(toWindows(readBack))?.sort()).toEqual(written(stored)?.sort());
    expect(openDays(readBack.week)).toEqual(expect.arrayContaining(openDays(week)));
  }
});

it('opens a day with the hours of the first open one', () => {
  const editor = toggleDay(editorFor('2 10:00-19:00', '4 09:00-12:00'), 1);
  expect(written(toWindows(editor))?.[0]).toBe('1 10:00-19:00');
});

it('moves between the same hours for all and those of each day', () => {
  const editor = editorFor('1 09:00-18:00', '2 10:00-19:00');
  expect([editor.same, haveSameHours(editor)]).toEqual([false, false]);
  const shared = shareHours(editor);
  expect(written(toWindows(shared))).toEqual(['1 09:00-18:00', '2 09:00-18:00']);
  const longer = setPause(setTime(shared, 'all', 'end', '20:00'), 'all', {
    from: '13:00',
    to: '14:00',
  });
  expect(toWindows(separateHours(longer))).toEqual(toWindows(longer));
});
