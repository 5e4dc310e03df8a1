import { brand } from '@/core/domain/brand';
import { DAY_MS, MINUTE_MS, toMs } from '@/core/domain/instants';
import type { Instant } from '@/core/domain/types';
import { wallClockReader } from '@/core/domain/wallClock';
import { rememberOffsets } from '@/core/domain/zoneOffsets';

const offsetReaders = new Map<string, (ms: number) => number>();

/** How far the zone's wall clock is ahead of UTC at an instant. */
export function offsetMs(ms: number, timeZone: string): number {
  let reader = offsetReaders.get(timeZone);
  if (!reader) offsetReaders.set(timeZone, (reader = rememberOffsets(offsetReader(timeZone))));
  return reader(ms);
}

function offsetReader(timeZone: string): (ms: number) => number {
  const readClock = wallClockReader(timeZone);
  return (ms) => {
    const read = readClock(ms);
    if (read === null) throw new RangeError(`No time for ${timeZone}`);
    return read - ms;
  };
}

/** A day ("YYYY-MM-DD") and wall time ("HH:MM", also "24:00") read as if the clock showed UTC. */
export function wallClockMs(day: string, time: string): number {
  const minutes = Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5));
  return Date.parse(`${day}T00:00:00Z`) + minutes * MINUTE_MS;
}

/** The instant at which the zone's wall clock shows that day and time. */
export function zonedTimeToUtc(day: string, time: string, timeZone: string = brand.timezone): Date {
  const wallClock = wallClockMs(day, time);
  const guess = wallClock - offsetMs(wallClock, timeZone);
  return new Date(wallClock - offsetMs(guess, timeZone));
}

/** The calendar day ("YYYY-MM-DD") of an instant in the zone. */
export function localDay(instant: Instant, timeZone: string = brand.timezone): string {
  const ms = toMs(instant);
  return new Date(ms + offsetMs(ms, timeZone)).toISOString().slice(0, 10);
}

/** Whether a text is a day of the calendar, "YYYY-MM-DD". */
export function isCalendarDay(text: string): boolean {
  if (!/^\d{4}-\d{2}-\d{2}$/.test(text)) return false;
  const ms = Date.parse(`${text}T00:00:00Z`);
  // Some engines take 31 February for 3 March.
  return !Number.isNaN(ms) && new Date(ms).toISOString().startsWith(text);
}

/** 0 (Sunday) to 6 (Saturday), from the calendar date alone. */
export const weekdayOf = (day: string): number => new Date(`${day}T00:00:00Z`).getUTCDay();

export const addDays = (day: string, n: number): string =>
  new Date(Date.parse(`${day}T00:00:00Z`) + n * DAY_MS).toISOString().slice(0, 10);

/** Half-open intervals: those that only touch do not overlap. */
export const overlaps = (startA: Instant, endA: Instant, startB: Instant, endB: Instant): boolean =>
  toMs(startA) < toMs(endB) && toMs(startB) < toMs(endA);
