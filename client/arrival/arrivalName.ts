import type { KnownErrorCode } from '@/core/domain/errors';

/** Letters of a guest's first name. */
export const ARRIVAL_NAME_MAX = 30;

/** Digits of every script, and what belongs to addresses, links and formulas. */
const NOT_IN_A_NAME = /[\p{N}@+/\\:#_=<>()[\]{}.,;!?*&%$€]/u;

export const cleanArrivalName = (typed: string): string => typed.trim().replace(/\s+/g, ' ');

export function arrivalNameError(typed: string): KnownErrorCode | null {
  const name = cleanArrivalName(typed);
  if (!name) return 'ARRIVAL_NAME_REQUIRED';
  const isTooLong = Array.from(name).length > ARRIVAL_NAME_MAX;
  // Full-width signs are the same signs.
  return isTooLong || NOT_IN_A_NAME.test(name.normalize('NFKC')) ? 'ARRIVAL_NAME_INVALID' : null;
}
