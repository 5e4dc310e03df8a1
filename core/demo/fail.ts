import { ApiError, type KnownErrorCode } from '@/core/domain/errors';

/** Refuses an operation. The two codes beside the known ones have no text of their own. */
export function fail(
  code: KnownErrorCode | 'FORBIDDEN' | 'NOT_A_PROFESSIONAL',
  detail?: string,
): never {
  throw new ApiError(code, detail);
}
