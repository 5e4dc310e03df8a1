import { toApiError } from '@/core/domain/errors';

import type { Attempt } from './sendOnce';

type Read<Answer> = () => Promise<Answer | null | undefined>;

const boxed = <Answer>(answer: Answer | null | undefined) => (answer == null ? null : { answer });

/** Sent again, it changes nothing more and answers the same. */
export const harmless = <Answer>(): Attempt<Answer> => ({
  find: async (send) => ({ answer: await send() }),
});

/**
 * Sent again, it is refused with this code where the first try had arrived. `read` gives what that
 * one would have answered, if anybody reads it.
 */
export const refusedAs = <Answer>(
  code: string,
  ...[read]: void extends Answer ? [] : [read: Read<Answer>]
): Attempt<Answer> => ({
  find: async (send) => {
    try {
      return { answer: await send() };
    } catch (failure) {
      if (toApiError(failure).code !== code) throw failure;
      return read ? boxed(await read()) : { answer: undefined as Answer };
    }
  },
});

/** What it made can be read. */
export const made = <Answer>(read: Read<Answer>): Attempt<Answer> => ({
  find: async () => boxed(await read()),
});

/** The same, where others may look alike: only what was not there before counts. */
export async function added<Row extends { id: string | number }>(
  list: () => Promise<readonly Row[]>,
  isIt: (row: Row) => boolean,
): Promise<Attempt<Row>> {
  const before = new Set((await list()).map(({ id }) => id));
  return made(async () => (await list()).find((row) => !before.has(row.id) && isIt(row)));
}

/** The record tells whether it was changed. */
export const changed = <Answer>(
  read: Read<Answer>,
  isDone: (answer: Answer) => boolean,
): Attempt<Answer> =>
  made(async () => {
    const record = await read();
    return record != null && isDone(record) ? record : null;
  });

/** The same, where the server may also answer with another state than the one asked for. */
export const settled = <Answer>(
  read: Read<Answer>,
  isDone: (answer: Answer) => boolean,
): Attempt<Answer> => ({ ...changed(read, isDone), isDone });

/** May leave no trace: the person has to look before pressing again. */
export const unsure = <Answer>(
  attempt: Attempt<Answer> = { find: async () => null },
): Attempt<Answer> => ({ ...attempt, isUnsure: true });
