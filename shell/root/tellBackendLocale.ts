import { setContentLocale, supabase } from '@/core/api/backend';
import type { Locale } from '@/core/domain/types';
import { keepProfileLocale } from '@/core/i18n/keepProfileLocale';

/** Catalogue texts come in the app's language, and the backend writes to the user in it. */
export function tellBackendLocale(locale: Locale): void | (() => void) {
  setContentLocale(locale);
  if (supabase) return keepProfileLocale(supabase, locale);
}
