import { asciiDigits } from '@/core/domain/digits';

/** A typed amount in dirhams: null for an empty field, NaN for what is no amount. */
export function dhInputToCents(text: string): number | null {
  const typed = asciiDigits(text.trim()).replaceAll('٫', '.').replace(',', '.');
  if (typed === '') return null;
  // Rounded: 4.35 × 100 is a little less than 435.
  return /^\d+(\.\d{1,2})?$/.test(typed) ? Math.round(Number(typed) * 100) : NaN;
}
