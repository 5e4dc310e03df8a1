import type { Slot } from '@/core/domain/types';
import { addDays } from '@/core/domain/zonedTime';

import { bookableDays } from './bookableDays';

/** The first day with a free slot; tomorrow when all are full. */
export async function firstFreeDay(
  today: string,
  slotsOf: (day: string) => Promise<Slot[]>,
): Promise<string> {
  // One day after the other: most searches end at the first.
  for (const day of bookableDays(today)) {
    if ((await slotsOf(day)).length > 0) return day;
  }
  return addDays(today, 1);
}
