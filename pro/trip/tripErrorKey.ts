import type { TextKey } from '@/core/i18n/dictionaries';

const refusals: readonly (readonly [code: string, text: TextKey])[] = [
  ['TOO_EARLY_FOR_TRIP', 'tripPro.tooEarly'],
  ['TRIP_NOT_FOR_SALON', 'tripPro.salon'],
  ['INVALID_TRANSITION', 'tripPro.notAllowed'],
];

/** The words for a refused step. */
export function tripErrorKey(failure: unknown): TextKey {
  const message = failure instanceof Error ? failure.message : '';
  return refusals.find(([code]) => message.includes(code))?.[1] ?? 'tripPro.error';
}
