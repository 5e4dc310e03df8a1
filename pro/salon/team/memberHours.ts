import type { WeeklyHours } from '@/core/api/records';

/** One weekday of a member's own hours, as it is edited. */
export interface DayDraft {
  isOn: boolean;
  start: string;
  end: string;
}

/** Stored times may carry seconds. */
const short = ({ day, start, end }: WeeklyHours): WeeklyHours => ({
  day,
  start: start.slice(0, 5),
  end: end.slice(0, 5),
});

const storedOn = (stored: readonly WeeklyHours[] | null, day: number): WeeklyHours[] =>
  (stored ?? []).filter((entry) => entry.day === day).map(short);

/** The week from Sunday; of a day in several parts, the first. */
export const hoursDraft = (stored: readonly WeeklyHours[] | null): DayDraft[] =>
  Array.from({ length: 7 }, (_, day) => {
    const [first] = storedOn(stored, day);
    return { isOn: first !== undefined, start: first?.start ?? '', end: first?.end ?? '' };
  });

/** The later parts of a day that was not touched: they stay. */
export function laterParts(
  stored: readonly WeeklyHours[] | null,
  day: number,
  { isOn, start, end }: DayDraft,
): WeeklyHours[] {
  const [first, ...later] = storedOn(stored, day);
  return isOn && first?.start === start && first.end === end ? later : [];
}

export const hoursToSave = (
  week: readonly DayDraft[],
  stored: readonly WeeklyHours[] | null,
): WeeklyHours[] =>
  week.flatMap((draft, day) =>
    draft.isOn
      ? [{ day, start: draft.start, end: draft.end }, ...laterParts(stored, day, draft)]
      : [],
  );

/** A place from 0 to 100; what is no such number leaves the stored one. */
export function orderToSave(typed: string, stored: number): number {
  const order = Number(typed);
  return Number.isInteger(order) && order >= 0 && order <= 100 ? order : stored;
}
