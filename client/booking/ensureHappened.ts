import { ApiError } from '@/core/domain/errors';

/** The server may answer with another state than the one asked for: that is no success. */
export function ensureHappened(happened: boolean): void {
  if (!happened) throw new ApiError('INVALID_TRANSITION');
}
