import { addDays, isCalendarDay } from '@/core/domain/zonedTime';

/** A day of the calendar, from today to a year from now. */
export const isDayToBlock = (text: string, today: string): boolean =>
  isCalendarDay(text) && text >= today && text <= addDays(today, 365);
