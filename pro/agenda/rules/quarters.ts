import { zonedMinutes, zonedToUtc } from '@/core/domain/brandTime';
import { MINUTE_MS } from '@/core/domain/instants';

/** A minute of the day as "HH:MM". */
export const clockTime = (minute: number): string =>
  [Math.floor(minute / 60), minute % 60].map((part) => String(part).padStart(2, '0')).join(':');

/** Every start time that can be chosen, "00:00" to "23:45". */
export const QUARTERS: readonly string[] = Array.from({ length: 96 }, (_, i) => clockTime(i * 15));

const LAST_QUARTER = 1425;

/** The first after the present minute; in the day's last quarter, the one that has begun. */
export const nextQuarter = (now: number): string =>
  clockTime(Math.min(LAST_QUARTER, Math.ceil((zonedMinutes(now) + 1) / 15) * 15));

/** An entry may have begun, but not ended. */
export const addTimeOk = (day: string, time: string, minutes: number, now: number): boolean =>
  zonedToUtc(day, time) + minutes * MINUTE_MS > now;

/** A slot that is proposed to a client must be ahead. */
export const proposeOk = (day: string, time: string, today: string, now: number): boolean =>
  /^\d{4}-\d{2}-\d{2}$/.test(day) &&
  QUARTERS.includes(time) &&
  day >= today &&
  zonedToUtc(day, time) > now;
