import { pageBounds, searchTerm, toPage, type Page, type PageRequest } from '@/core/domain/paging';

/**
 * A deep copy. Rows go in and out of the store only as copies: the query cache tells a change by
 * a new object, and a screen must not be able to edit the store.
 */
export function clone<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(clone) as Value;
  const copy: Record<string, unknown> = {};
  for (const [name, member] of Object.entries(value)) copy[name] = clone(member);
  return copy as Value;
}

export const iso = (instant: Date | number = Date.now()): string => new Date(instant).toISOString();

/** A page of copies; a page past the end answers the last one. */
export function pageOf<Row>(rows: readonly Row[], query: PageRequest): Page<Row> {
  const { page, pageSize } = pageBounds(query);
  const last = Math.max(1, Math.ceil(rows.length / pageSize));
  const shown = Math.min(page, last);
  const slice = rows.slice((shown - 1) * pageSize, shown * pageSize);
  return toPage(slice.map(clone), rows.length, shown, pageSize);
}

/** Whether one of the texts holds the search text; an empty search matches everything. */
export function contains(term: string | undefined, ...texts: (string | null | undefined)[]) {
  const wanted = searchTerm(term).toLowerCase();
  return !wanted || texts.some((text) => text?.toLowerCase().includes(wanted));
}

export function without<Row extends object, Name extends keyof Row>(
  row: Row,
  ...names: readonly Name[]
): Omit<Row, Name> {
  const rest = { ...row };
  for (const name of names) delete rest[name];
  return rest;
}
