import { addDays } from '@/core/domain/zonedTime';

/** A day of the calendar, from today to a year from now. */
export const isDayToBlock = (text: string, today: string): boolean =>
  /^\d{4}-\d{2}-\d{2}$/.test(text) &&
  text >= today &&
  text <= addDays(today, 365) &&
  isCalendarDay(text);

function isCalendarDay(text: string): boolean {
  const ms = Date.parse(`${text}T00:00:00Z`);
  // Some engines take 31 February for 3 March.
  return !Number.isNaN(ms) && new Date(ms).toISOString().startsWith(text);
}
