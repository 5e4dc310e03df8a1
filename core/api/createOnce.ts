import { toApiError } from '@/core/domain/errors';

/**
 * Stores something new, and nothing twice: where the answer was lost, `hasArrived` tells whether it
 * was stored, before and after another try.
 */
export function createOnce<Given extends unknown[]>(
  create: (...given: Given) => Promise<unknown>,
  hasArrived: (...given: Given) => Promise<boolean>,
) {
  const inDoubt = new Set<string>();

  return async (...given: Given): Promise<void> => {
    const attempt = JSON.stringify(given);
    if (!inDoubt.has(attempt) || !(await hasArrived(...given))) {
      try {
        await create(...given);
      } catch (failure) {
        if (toApiError(failure).code !== 'NETWORK') throw failure;
        inDoubt.add(attempt);
        if (!(await hasArrived(...given).catch(() => false))) throw failure;
      }
    }
    inDoubt.delete(attempt);
  };
}
