import type { Locale } from '@/core/domain/types';
import type { Translator } from '@/core/i18n/translate';

export function oneDecimal(value: number, locale: Locale): string {
  const text = (Math.round(value * 10) / 10).toFixed(1);
  return locale === 'fr' || locale === 'es' ? text.replace('.', ',') : text;
}

export const starsLabel = (t: Translator, locale: Locale, rating: number): string =>
  t('common.ratingOutOf5', {
    n: Number.isInteger(rating) ? String(rating) : oneDecimal(rating, locale),
  });

/** The rating after a screen reader's action on a rating field. */
export function nextRating(current: number, action: string): number {
  const step = action === 'increment' ? 1 : action === 'decrement' ? -1 : 0;
  return Math.min(5, Math.max(1, Math.round(current) + step));
}
