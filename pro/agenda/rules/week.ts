import { addDays, weekdayOf } from '@/core/domain/zonedTime';

/** The seven days around a day, from its Monday. */
export function weekOf(day: string): string[] {
  const monday = addDays(day, -((weekdayOf(day) + 6) % 7));
  return Array.from({ length: 7 }, (_, n) => addDays(monday, n));
}
