/**
 * Answers a table query from rows in memory: rowsAsked filters, then sorts, then cuts out the
 * range. Filters compare values as text, with null and undefined both read as "null"; sorting
 * compares two numbers as numbers.
 */
export type Row = Record<string, unknown>;

/** Filters, order and range as they stand in an address: "status=eq.approved&order=id.desc&limit=5". */
export function rowsAsked(rows: readonly Row[], address: URLSearchParams): Row[] {
  // Entries such as order or limit come through here too and pass, having no known operator. The
  // filtered copy can be sorted without disturbing the caller's array.
  const found = rows.filter((row) => [...address].every((one) => passes(row, one)));
  // Sorting is stable, so the last column goes first and the first one decides: "a.asc,b.desc"
  // sorts by b, then by a.
  const columns = (address.get('order') ?? '').split(',').filter(Boolean).reverse();
  for (const [column = '', direction] of columns.map((text) => text.split('.'))) {
    const side = direction === 'desc' ? -1 : 1;
    found.sort((a, b) => side * compare(a[column], b[column]));
  }
  const start = Number(address.get('offset') ?? 0);
  return found.slice(start, start + Number(address.get('limit') ?? Infinity));
}

/** A single condition, such as ["professional.status", "eq.approved"]; others let every row pass. */
export function passes(row: Row, [column, condition]: readonly [string, string]): boolean {
  if (column === 'or') return partsOf(condition).some((part) => passesPart(row, part));
  const [, operator, quoted] = /^(eq|neq|lt|is|in)\.(.*)$/.exec(condition) ?? [];
  if (!operator || quoted === undefined) return true;
  const wanted = quoted.replace(/^"(.*)"$/, '$1');
  const found = column.split('.').reduce<unknown>((part, name) => (part as Row)[name], row);
  const value = textOf(found);
  if (operator === 'lt') return value < wanted;
  if (operator === 'in') return wanted.slice(1, -1).split(',').includes(value);
  // Also serves "is": null reads as "null", so "is.null" matches it.
  return (value === wanted) === (operator !== 'neq');
}

/** Of '(created_at.lt."T",and(created_at.eq."T",id.lt."m"))', the two. */
const partsOf = (list: string): string[] => list.slice(1, -1).match(/and\([^)]*\)|[^,]+/g) ?? [];

function passesPart(row: Row, part: string): boolean {
  // Dropping "and" leaves the parentheses, which partsOf strips.
  if (part.startsWith('and(')) return partsOf(part.slice(3)).every((one) => passesPart(row, one));
  const [column = ''] = part.split('.', 1);
  return passes(row, [column, part.slice(column.length + 1)]);
}

const textOf = (value: unknown) => String((value ?? null) as string | null);

const compare = (one: unknown, other: unknown): number =>
  typeof one === 'number' && typeof other === 'number'
    ? one - other
    : textOf(one) < textOf(other)
      ? -1
      : Number(textOf(one) > textOf(other));
