import { toApiError } from '@/core/domain/errors';

const refusals: readonly string[] = [
  'SLOT_UNAVAILABLE',
  'SLOT_TOO_SOON',
  'SLOT_INVALID',
  'INVALID_SLOT',
  'SLOT_CONFLICT',
];

/** Whether the chosen time is what failed: another one may succeed. */
export const isSlotRefusal = (failure: unknown): boolean =>
  refusals.includes(toApiError(failure).code);
