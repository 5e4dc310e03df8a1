import { run, type Answer } from './run';

/** The service silently cuts a long answer short; none shorter than this. */
const SHORTEST_CUT = 500;
/** Ids stand in the request's address, which servers refuse when it is too long. */
const IDS_PER_REQUEST = 100;

interface RowsRequest extends PromiseLike<Answer> {
  range: (from: number, to: number) => PromiseLike<Answer>;
}

/**
 * All rows of a read, or at most `limit`. It needs an order without ties, or rows could move between
 * the parts.
 */
export async function readAll<Row>(request: RowsRequest, limit = Infinity): Promise<Row[]> {
  const rows = await readOn(request, await run<Row[]>(request), limit);
  return rows.slice(0, limit);
}

/** Completes an answer that may have been cut; any other stays as it is. */
export async function readOn<Result>(
  request: RowsRequest,
  answer: Result,
  limit = Infinity,
): Promise<Result> {
  if (!Array.isArray(answer) || answer.length < SHORTEST_CUT) return answer;
  const size = answer.length;
  const rows: unknown[] = [...answer];
  while (rows.length < limit) {
    const part = await run<unknown[] | null>(request.range(rows.length, rows.length + size - 1));
    // A procedure that answers with one list gives it whole each time, however much is asked for.
    if (JSON.stringify(part?.[0]) === JSON.stringify(rows[0])) break;
    rows.push(...(part ?? []));
    if ((part?.length ?? 0) < size) break;
  }
  return rows as Result;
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
