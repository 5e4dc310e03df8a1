import { addDays } from '@/core/domain/zonedTime';

const COUNT = 14;

/** The days that clients choose from, "YYYY-MM-DD": `localDay(new Date())` is the first. */
export const bookableDays = (today: string): string[] =>
  Array.from({ length: COUNT }, (_, n) => addDays(today, n));
