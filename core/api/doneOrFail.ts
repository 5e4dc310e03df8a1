import { ApiError } from '@/core/domain/errors';

export interface Change<Row> {
  send: () => Promise<Row>;
  /** Whether the row is what was asked for. */
  isDone: (row: Row) => boolean;
  /** The row as it is now. */
  read: () => Promise<Row | null | undefined>;
}

/**
 * Changes a row and answers it as it is then. The answer can be lost after the work was done, and a
 * second try is then refused: so the row itself says whether a change failed.
 */
export async function doneOrFail<Row>({ send, isDone, read }: Change<Row>): Promise<Row> {
  let answer: Row;
  try {
    answer = await send();
  } catch (failure) {
    const found = await read().catch(() => null);
    if (!found || !isDone(found)) throw failure;
    return found;
  }
  // The server may answer with another state than the one asked for: that is no success.
  if (!isDone(answer)) throw new ApiError('INVALID_TRANSITION');
  return answer;
}
