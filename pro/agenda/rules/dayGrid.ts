import { zonedMinutes } from '@/core/domain/brandTime';

import { DAY_END, minutesWithin, type MinuteRange } from './minutes';

export const HOUR_HEIGHT = 64;
const LEAST_HEIGHT = 30;
/** Between an entry and the next one below it. */
const GAP = 3;
/** Of a day without opening hours. */
const USUAL_HOURS = [8, 20] as const;

type Hours = readonly [first: number, last: number];
type DayBounds = readonly [start: number, end: number];

interface GridItem {
  start: number;
  end: number;
}

/** The hours that a day shows, the last exclusive: those it is open, and all that is planned. */
export function hoursShown(
  openings: readonly MinuteRange[],
  items: readonly GridItem[],
  bounds: DayBounds,
): Hours {
  const usual = openings.length > 0 ? [] : [USUAL_HOURS];
  const opened = openings.map(([opens, closes]) => [opens / 60, closes / 60] as const);
  const planned = items.map((item) => {
    const [start, end] = minutesWithin(item, bounds);
    const least = Math.max(end, zonedMinutes(item.start) + 30);
    return [start / 60, (end === DAY_END ? DAY_END : least) / 60] as const;
  });
  const all = [...usual, ...opened, ...planned];
  const first = Math.floor(Math.min(...all.map(([start]) => start)));
  const last = Math.ceil(Math.max(...all.map(([, end]) => end)));
  return [first, Math.min(24, Math.max(last, first + 1))];
}

/** How far below the top of the grid a minute of the day is. */
export const minuteTop = (minute: number, firstHour: number): number =>
  ((minute - firstHour * 60) / 60) * HOUR_HEIGHT;

export function itemBox(item: GridItem, bounds: DayBounds, firstHour: number) {
  const [start, end] = minutesWithin(item, bounds);
  return {
    top: minuteTop(start, firstHour),
    height: Math.max(LEAST_HEIGHT, ((end - start) / 60) * HOUR_HEIGHT - GAP),
  };
}
