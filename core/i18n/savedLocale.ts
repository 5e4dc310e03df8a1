import { brand } from '@/core/domain/brand';
import type { Locale } from '@/core/domain/types';
import { deviceLanguage } from '@/platform/deviceLanguage';
import { plainStorage } from '@/platform/plainStorage';

import { loadDictionary } from './dictionaries';
import { isSupportedLocale } from './locales';

const LOCALE_KEY = 'app.locale';

export const saveLocale = (locale: Locale): Promise<void> =>
  plainStorage.setItem(LOCALE_KEY, locale);

/**
 * The language for code outside the screens, such as a notification's buttons: the user's choice,
 * or else the device's language. Its texts are loaded, so that `translate` can be called at once.
 */
export async function savedLocale(): Promise<Locale> {
  // Storage that cannot be read counts as no choice.
  const stored = await plainStorage.getItem(LOCALE_KEY).catch(() => null);
  const locale = [stored, deviceLanguage()].find(isSupportedLocale);
  if (!locale) return brand.defaultLocale;
  // Without a network a browser may fail to fetch the texts; French then stands in for them.
  await loadDictionary(locale).catch(() => {});
  return locale;
}
