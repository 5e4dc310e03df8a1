import { addDays } from '@/core/domain/zonedTime';

/** The day a link asks for; null for what is no day of the calendar, or is over. */
export function requestDay(text: unknown, today: string): string | null {
  if (typeof text !== 'string' || !/^\d{4}-\d{2}-\d{2}$/.test(text)) return null;
  const isInCalendar = !Number.isNaN(Date.parse(`${text}T00:00:00Z`)) && addDays(text, 0) === text;
  return isInCalendar && text >= today ? text : null;
}
