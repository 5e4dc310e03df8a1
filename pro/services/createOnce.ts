import { toApiError } from '@/core/domain/errors';

interface Store<Input> {
  create: (proId: string, input: Input) => Promise<void>;
  list: (proId: string) => Promise<readonly (Input & { status: string })[]>;
}

/**
 * Proposes something to the team, and nothing twice: where the answer was lost, the list tells
 * whether it arrived, before and after another try.
 */
export function createOnce<Input extends object>({ create, list }: Store<Input>) {
  const inDoubt = new Set<string>();

  return async (proId: string, input: Input): Promise<void> => {
    const attempt = JSON.stringify([proId, input]);
    const fields = Object.keys(input) as (keyof Input)[];
    const hasArrived = async () =>
      (await list(proId)).some(
        (row) => row.status === 'pending' && fields.every((name) => row[name] === input[name]),
      );

    if (!inDoubt.has(attempt) || !(await hasArrived())) {
      try {
        await create(proId, input);
      } catch (failure) {
        if (toApiError(failure).code !== 'NETWORK') throw failure;
        inDoubt.add(attempt);
        if (!(await hasArrived().catch(() => false))) throw failure;
      }
    }
    inDoubt.delete(attempt);
  };
}
