import { brand } from '@/core/domain/brand';
import type { Instant, Locale } from '@/core/domain/types';

import { arDateTime, arDuration } from './arabic';
import { dateTimeFormat, languageTag, numberFormat } from './intlFormats';

const NO_BREAK_SPACE = '\u00A0';

export function formatMoney(cents: number, locale: Locale = brand.defaultLocale): string {
  const decimals = cents % 100 === 0 ? 0 : 2;
  // Adding 0 turns the -0 of a discount that is worth nothing into 0.
  const amount = numberFormat(languageTag(locale), decimals, decimals).format(cents / 100 + 0);
  return amount + NO_BREAK_SPACE + (locale === 'ar' ? 'درهم' : brand.currencyLabel);
}

/** Basis points, always in the French manner: 1250 is "12,5 %". */
export const formatPercentBps = (bps: number): string =>
  `${numberFormat(languageTag('fr'), 0, 2).format(bps / 100)}${NO_BREAK_SPACE}%`;

export const dhToCents = (dh: number): number => Math.round(dh * 100);
export const centsToDh = (cents: number): number => cents / 100;

/** An instant that cannot be read gives no text: one bad row must not take a screen down. */
function formatInstant(
  instant: Instant,
  locale: Locale,
  style: Parameters<typeof dateTimeFormat>[1],
): string {
  const date = new Date(instant);
  if (Number.isNaN(date.getTime())) return '';
  return dateTimeFormat(languageTag(locale), style, brand.timezone).format(date);
}

const joined = (separator: string, ...texts: string[]) => texts.filter(Boolean).join(separator);

/** "lundi 9 juin" */
export const formatDate = (instant: Instant, locale: Locale = brand.defaultLocale): string =>
  formatInstant(instant, locale, 'longDate');

/** "09/06/2025" */
export const formatShortDate = (instant: Instant, locale: Locale = brand.defaultLocale): string =>
  formatInstant(instant, locale, 'shortDate');

/** "09:05" */
export const formatTime = (instant: Instant, locale: Locale = brand.defaultLocale): string =>
  formatInstant(instant, locale, 'time');

/** "lundi 9 juin · 09:05" */
export const formatDateTime = (instant: Instant, locale: Locale = brand.defaultLocale): string =>
  joined(' · ', formatDate(instant, locale), formatTime(instant, locale));

/** "lun. 9 juin 09:05" */
export const formatDeadline = (instant: Instant, locale: Locale = brand.defaultLocale): string =>
  joined(' ', formatInstant(instant, locale, 'shortDay'), formatTime(instant, locale));

/** The stamp on a chat's booking card. */
export const formatChatCardWhen = (
  instant: Instant,
  locale: Locale = brand.defaultLocale,
): string =>
  locale === 'ar' ? arDateTime(instant) : formatInstant(instant, locale, 'shortDayAndTime');

/** "45 min", "2 h", "1 h 30" */
export function formatDuration(minutes: number, locale: Locale = brand.defaultLocale): string {
  if (locale === 'ar') return arDuration(minutes);
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  if (hours === 0) return `${rest} min`;
  return rest === 0 ? `${hours} h` : `${hours} h ${String(rest).padStart(2, '0')}`;
}
