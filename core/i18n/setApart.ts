import type { Locale } from '@/core/domain/types';

import { isRTL } from './locales';

const ARABIC = /[\u0600-\u08FF\uFB50-\uFEFC]/;
const LATIN = /[A-Za-z\u00C0-\u024F]/;

/**
 * A name or other words that are filled into a text. In letters of the other direction, invisible
 * marks keep them from turning the line round or tearing it apart.
 */
export const setApart = (words: string, locale: Locale): string =>
  (isRTL(locale) ? LATIN : ARABIC).test(words) ? `\u2068${words}\u2069` : words;
