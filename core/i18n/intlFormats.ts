import type { Locale } from '@/core/domain/types';

/** Digits are Latin in every language, Arabic included. */
const LANGUAGE_TAGS: Record<Locale, string> = {
  fr: 'fr-FR-u-nu-latn',
  ar: 'ar-MA-u-nu-latn',
  en: 'en-GB-u-nu-latn',
  es: 'es-ES-u-nu-latn',
};

/** For every rule that depends on the language: formats, and the order of names. */
export const languageTag = (locale: Locale): string => LANGUAGE_TAGS[locale] ?? LANGUAGE_TAGS.fr;

const clock = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;
const shortDay = { weekday: 'short', day: 'numeric', month: 'short' } as const;

const DATE_TIME_STYLES = {
  longDate: { weekday: 'long', day: 'numeric', month: 'long' },
  shortDate: { day: '2-digit', month: '2-digit', year: 'numeric' },
  time: clock,
  shortDay,
  shortDayAndTime: { ...shortDay, ...clock },
  wallClock: { year: 'numeric', month: 'numeric', day: 'numeric', ...clock },
} as const satisfies Record<string, Intl.DateTimeFormatOptions>;

const dateTimeFormats = new Map<string, Intl.DateTimeFormat>();

/**
 * Making a formatter takes milliseconds on a phone, and lists need one for every row: each is made
 * once and kept.
 */
export function dateTimeFormat(
  tag: string,
  style: keyof typeof DATE_TIME_STYLES,
  timeZone: string,
): Intl.DateTimeFormat {
  const key = `${tag} ${style} ${timeZone}`;
  let format = dateTimeFormats.get(key);
  if (!format) {
    format = new Intl.DateTimeFormat(tag, { ...DATE_TIME_STYLES[style], timeZone });
    dateTimeFormats.set(key, format);
  }
  return format;
}

const numberFormats = new Map<string, Intl.NumberFormat>();

export function numberFormat(
  tag: string,
  minimumFractionDigits: number,
  maximumFractionDigits: number,
): Intl.NumberFormat {
  const key = `${tag} ${minimumFractionDigits} ${maximumFractionDigits}`;
  let format = numberFormats.get(key);
  if (!format) {
    format = new Intl.NumberFormat(tag, { minimumFractionDigits, maximumFractionDigits });
    numberFormats.set(key, format);
  }
  return format;
}
