import { run, type Answer } from './run';

const RANGE = 500;
/** Ids stand in the request's address, which servers refuse when it is too long. */
const IDS_PER_REQUEST = 100;

interface Ranged {
  range: (from: number, to: number) => PromiseLike<Answer>;
}

/**
 * All rows of a read: the service silently cuts a long answer short. The read needs an order, or
 * rows could move between the ranges.
 */
export async function readAll<Row>(query: () => Ranged, limit = Infinity): Promise<Row[]> {
  const rows: Row[] = [];
  while (rows.length < limit) {
    const end = Math.min(rows.length + RANGE, limit) - 1;
    const expected = end - rows.length + 1;
    const part = await run<Row[]>(query().range(rows.length, end));
    rows.push(...part);
    if (part.length < expected) break;
  }
  return rows;
}

export function chunksOf<Item>(items: readonly Item[], size: number): Item[][] {
  const chunks: Item[][] = [];
  for (let from = 0; from < items.length; from += size) chunks.push(items.slice(from, from + size));
  return chunks;
}

/** What `read` finds for some ids, each asked once; without ids nothing is asked. */
export async function readByIds<Row>(
  ids: readonly string[],
  read: (ids: string[]) => Promise<Row[]>,
): Promise<Row[]> {
  const chunks = chunksOf([...new Set(ids)], IDS_PER_REQUEST);
  return (await Promise.all(chunks.map(read))).flat();
}
