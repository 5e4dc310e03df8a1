import type { AvailabilityWindow } from '@/core/domain/types';

export interface DisplayWindow extends AvailabilityWindow {
  /** It ends on the next day. */
  overnight: boolean;
}

const nextWeekday = (weekday: number): number => (weekday + 1) % 7;

const withShortTimes = ({ weekday, start_time, end_time }: AvailabilityWindow) => ({
  weekday,
  start_time: start_time.slice(0, 5),
  end_time: end_time.slice(0, 5),
});

/** The rows to store for one edited window: two when it runs past midnight, none when it is empty. */
export function splitOvernight(window: AvailabilityWindow): AvailabilityWindow[] {
  const { weekday, start_time, end_time } = withShortTimes(window);
  if (end_time === '00:00') return [{ weekday, start_time, end_time: '24:00' }];
  if (end_time > start_time) return [{ weekday, start_time, end_time }];
  if (end_time === start_time) return [];
  return [
    { weekday, start_time, end_time: '24:00' },
    { weekday: nextWeekday(weekday), start_time: '00:00', end_time },
  ];
}

/** Stored rows as people know them: both halves of a night become one window again. */
export function displayWindows(windows: readonly AvailabilityWindow[]): DisplayWindow[] {
  const rows = windows.map(withShortTimes);
  const continuations = new Set<AvailabilityWindow>();
  const shown: DisplayWindow[] = [];

  const hasOtherHours = (row: AvailabilityWindow) =>
    rows.some((other) => other !== row && other.weekday === row.weekday);
  const overnightRows = new Map<AvailabilityWindow, AvailabilityWindow | undefined>();
  for (const row of rows) {
    if (row.end_time !== '24:00') continue;
    const continuation = rows.find(
      (next) =>
        next.weekday === nextWeekday(row.weekday) &&
        next.start_time === '00:00' &&
        // Joined, the two must last less than 24 hours: otherwise hours would vanish from the list.
        next.end_time < row.start_time &&
        // Hours until the afternoon are a day's own: joined to the night, they would leave it closed.
        (next.end_time <= '12:00' || hasOtherHours(next)) &&
        !continuations.has(next),
    );
    if (continuation) continuations.add(continuation);
    overnightRows.set(row, continuation);
  }

  for (const row of rows) {
    if (continuations.has(row)) continue;
    const overnight = overnightRows.has(row);
    const end_time = overnight ? (overnightRows.get(row)?.end_time ?? '00:00') : row.end_time;
    shown.push({ ...row, end_time, overnight });
  }
  return shown.sort(
    (a, b) =>
      a.weekday - b.weekday ||
      (a.start_time < b.start_time ? -1 : a.start_time > b.start_time ? 1 : 0),
  );
}
