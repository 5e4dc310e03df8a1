import type { Locale } from '@/core/domain/types';

const marks: Record<Locale, readonly [string, string]> = {
  fr: ['« ', ' »'],
  ar: ['«', '»'],
  en: ['“', '”'],
  es: ['«', '»'],
};

/** Somebody's words, between the quotation marks of the reader's language. */
export const quoted = (text: string, locale: Locale): string => marks[locale].join(text);

export const listed = (names: readonly string[], locale: Locale): string =>
  names.join(locale === 'ar' ? '، ' : ', ');
