import { zonedMinutes } from '@/core/domain/brandTime';

/** Minutes of the day, the end exclusive. */
export type MinuteRange = readonly [start: number, end: number];

export const DAY_END = 1440;

/** Of "HH:MM", with seconds or without. */
export function minuteOf(clock: string): number {
  const [hours = 0, minutes = 0] = clock.split(':').map(Number);
  return hours * 60 + minutes;
}

interface Instants {
  start: number;
  end: number;
}

/** The part of an entry that lies in the day, on its clock. */
export const minutesWithin = (
  { start, end }: Instants,
  [dayStart, dayEnd]: readonly [start: number, end: number],
): MinuteRange => [
  zonedMinutes(Math.max(start, dayStart)),
  end >= dayEnd ? DAY_END : zonedMinutes(end),
];
