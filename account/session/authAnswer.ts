import { toApiError } from '@/core/domain/errors';

/** Fails with an `ApiError` for an error that is answered as for one that is thrown. */
export async function authAnswer<Answer extends { error: unknown }>(
  ask: () => Promise<Answer>,
): Promise<Answer> {
  const answered = await ask().catch((thrown: unknown) => {
    throw toApiError(thrown);
  });
  if (answered.error) throw toApiError(answered.error);
  return answered;
}
