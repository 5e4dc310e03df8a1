import { brand } from '@/core/domain/brand';
import { dateFormatter, numberFormatter } from '@/core/domain/formatters';
import { toMs } from '@/core/domain/instants';
import type { Instant, Locale } from '@/core/domain/types';

import { arDateTime, arDuration } from './arabic';
import { languageTag } from './locales';

const NO_BREAK_SPACE = '\u00A0';
const RTL_MARK = '\u200F';

function formatNumber(value: number, locale: Locale, minDecimals: number, maxDecimals: number) {
  return numberFormatter(languageTag(locale), {
    minimumFractionDigits: minDecimals,
    maximumFractionDigits: maxDecimals,
  }).format(value);
}

export function formatMoney(cents: number, locale: Locale = brand.defaultLocale): string {
  const decimals = cents % 100 === 0 ? 0 : 2;
  // Adding 0 turns the -0 of a discount that is worth nothing into 0.
  const amount = formatNumber(cents / 100 + 0, locale, decimals, decimals);
  if (locale !== 'ar') return amount + NO_BREAK_SPACE + brand.currencyLabel;
  // Arabic marks a minus sign as left to right, which would turn round the whole line that it begins.
  return `${cents < 0 ? RTL_MARK : ''}${amount}${NO_BREAK_SPACE}درهم`;
}

/** Basis points, always in the French manner: 1250 is "12,5 %". */
export const formatPercentBps = (bps: number): string =>
  `${formatNumber(bps / 100, 'fr', 0, 2)}${NO_BREAK_SPACE}%`;

export const dhToCents = (dh: number): number => Math.round(dh * 100);
export const centsToDh = (cents: number): number => cents / 100;

const LONG_DATE = { weekday: 'long', day: 'numeric', month: 'long' } as const;
const SHORT_DATE = { day: '2-digit', month: '2-digit', year: 'numeric' } as const;
const SHORT_DAY = { weekday: 'short', day: 'numeric', month: 'short' } as const;
const TIME = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;
const SHORT_DAY_AND_TIME = { ...SHORT_DAY, ...TIME } as const;

/** An instant that cannot be read gives no text: one bad row must not take a screen down. */
function formatInstant(instant: Instant, locale: Locale, options: Intl.DateTimeFormatOptions) {
  const ms = toMs(instant);
  if (Number.isNaN(ms)) return '';
  return dateFormatter(languageTag(locale), { ...options, timeZone: brand.timezone }).format(ms);
}

const joined = (separator: string, ...texts: string[]) => texts.filter(Boolean).join(separator);

/** "lundi 9 juin" */
export const formatDate = (instant: Instant, locale: Locale = brand.defaultLocale): string =>
  formatInstant(instant, locale, LONG_DATE);

/** "09/06/2025", in Arabic too: the system's marks would turn it round there. */
export const formatShortDate = (instant: Instant, locale: Locale = brand.defaultLocale): string =>
  formatInstant(instant, locale, SHORT_DATE).replace(/\u200F/g, '');

/** "09:05" */
export const formatTime = (instant: Instant, locale: Locale = brand.defaultLocale): string =>
  formatInstant(instant, locale, TIME);

/** "lundi 9 juin · 09:05" */
export const formatDateTime = (instant: Instant, locale: Locale = brand.defaultLocale): string =>
  joined(' · ', formatDate(instant, locale), formatTime(instant, locale));

/** "lundi 09:05" */
export const formatWeekdayTime = (instant: Instant, locale: Locale = brand.defaultLocale): string =>
  formatInstant(instant, locale, { weekday: 'long', ...TIME });

/** "lun. 9 juin 09:05" */
export const formatDeadline = (instant: Instant, locale: Locale = brand.defaultLocale): string =>
  joined(' ', formatInstant(instant, locale, SHORT_DAY), formatTime(instant, locale));

/** The stamp on a chat's booking card. */
export const formatChatCardWhen = (
  instant: Instant,
  locale: Locale = brand.defaultLocale,
): string =>
  locale === 'ar' ? arDateTime(instant) : formatInstant(instant, locale, SHORT_DAY_AND_TIME);

/** "45 min", "2 h", "1 h 30" */
export function formatDuration(minutes: number, locale: Locale = brand.defaultLocale): string {
  if (locale === 'ar') return arDuration(minutes);
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  if (hours === 0) return `${rest} min`;
  return rest === 0 ? `${hours} h` : `${hours} h ${String(rest).padStart(2, '0')}`;
}
