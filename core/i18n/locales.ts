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
