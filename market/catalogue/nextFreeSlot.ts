import type { Slot } from '@/core/domain/types';
import { addDays, localDay } from '@/core/domain/zonedTime';

const SEARCHED_DAYS = 7;

/** The first free start from today on. One day after the other: most searches end at the first. */
export async function nextFreeSlot(
  slotsOf: (day: string) => Promise<Slot[]>,
  now: Date,
): Promise<string | null> {
  const today = localDay(now);
  for (let n = 0; n < SEARCHED_DAYS; n += 1) {
    const [first] = await slotsOf(addDays(today, n));
    if (first) return first.slot_start;
  }
  return null;
}
