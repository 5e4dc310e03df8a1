import { ApiError, type KnownErrorCode } from '@/core/domain/errors';

/** Codes that only the demo answers, beside those it shares with the hosted backend. */
type DemoErrorCode =
  | 'DEMO_UNAVAILABLE'
  | 'DESCRIPTION_REQUIRED'
  | 'FORBIDDEN'
  | 'INVALID_ROLE_CHANGE'
  | 'NOT_A_PROFESSIONAL'
  | 'PHOTO_INVALID'
  | 'PHOTO_TOO_LARGE'
  | 'VIDEO_LIMIT'
  | 'VIDEO_TOO_LARGE'
  | 'VIDEO_TOO_LONG';

/** Refuses an operation. */
export function fail(code: KnownErrorCode | DemoErrorCode, detail?: string): never {
  throw new ApiError(code, detail);
}
