import { brand } from '@/core/domain/brand';
import type { Locale } from '@/core/domain/types';

/** Each language in its own words, in the order that the pickers show. */
export const localeNames: Readonly<Record<Locale, string>> = {
  fr: 'Français',
  ar: 'العربية',
  en: 'English',
  es: 'Español',
};

export const isRTL = (locale: Locale): boolean => locale === 'ar';

export const isSupportedLocale = (value: unknown): value is Locale =>
  brand.supportedLocales.some((locale) => locale === value);

/** Digits are Latin in every language, Arabic included. */
const LANGUAGE_TAGS: Readonly<Record<Locale, string>> = {
  fr: 'fr-FR-u-nu-latn',
  ar: 'ar-MA-u-nu-latn',
  en: 'en-GB-u-nu-latn',
  es: 'es-ES-u-nu-latn',
};

/** For every rule that depends on the language: formats, and the order of names. */
export const languageTag = (locale: Locale): string => LANGUAGE_TAGS[locale] ?? LANGUAGE_TAGS.fr;
