import { zonedParts } from '@/core/domain/brandTime';
import { toMs } from '@/core/domain/instants';
import type { Instant, Slot } from '@/core/domain/types';

const PARTS = ['morning', 'afternoon', 'evening'] as const;
export type PartOfDay = (typeof PARTS)[number];

export interface TimeGroup {
  part: PartOfDay;
  slots: Slot[];
  /** Until the client opens or closes it. */
  opensByItself: boolean;
}

function partOfDay(instant: Instant): PartOfDay {
  const hour = zonedParts(toMs(instant)).h;
  if (hour < 12) return 'morning';
  return hour < 18 ? 'afternoon' : 'evening';
}

/** The free times by part of the day in Marrakech; parts without any are left out. */
export function timeGroups(slots: readonly Slot[], chosen: string | null, now: Instant) {
  const groups = PARTS.map((part) => ({
    part,
    slots: slots.filter(({ slot_start }) => partOfDay(slot_start) === part),
  })).filter((group) => group.slots.length > 0);

  const isChosenHere = slots.some(({ slot_start }) => slot_start === chosen);
  const wanted = partOfDay(isChosenHere && chosen ? chosen : now);
  const open = groups.find(({ part }) => part === wanted) ?? groups[0];
  return groups.map((group): TimeGroup => ({ ...group, opensByItself: group === open }));
}
