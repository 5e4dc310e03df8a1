import type { Locale } from '@/core/domain/types';
import { arNumberWith, arPluralCategory } from '@/core/i18n/arabic';
import type { Translator } from '@/core/i18n/translate';

/** How many appointments, at least one, wait for a review. */
export function rateBannerText(t: Translator, locale: Locale, count: number): string {
  if (count === 1) return t('v4.rateBannerOne');
  if (locale !== 'ar') return t('v4.rateBanner', { count });
  if (count === 2) return 'موعدان في انتظار تقييمك';
  if (arPluralCategory(count) === 'few') return t('v4.rateBanner', { count });
  return `${arNumberWith(count, 'مواعيد', 'موعدًا')} في انتظار تقييمك`;
}
