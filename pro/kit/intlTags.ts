import type { Locale } from '@/core/domain/types';

/** For formatters of one's own; they must ask for Latin digits themselves. */
export const intlTags: Readonly<Record<Locale, string>> = {
  fr: 'fr-FR',
  ar: 'ar-MA',
  en: 'en-GB',
  es: 'es-ES',
};
