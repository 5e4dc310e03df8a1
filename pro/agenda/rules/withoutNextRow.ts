import type { AgendaItem } from './agendaItems';

/** A line of the day's list. */
export interface DayRow {
  /** The item's, or "free-" and the minute. */
  key: string;
  /** The minute of the day at which it begins. */
  at: number;
  /** Null for free time. */
  item: AgendaItem | null;
}

/** The next appointment has a card of its own: it need not open the list as well. */
export function withoutNextRow(
  rows: readonly DayRow[],
  nextId: string | null | undefined,
  now: number,
): readonly DayRow[] {
  const first = rows.find(({ item }) => !item || item.end > now);
  const isNext = Boolean(nextId) && first?.item?.booking?.id === nextId;
  return isNext ? rows.filter((row) => row !== first) : rows;
}
