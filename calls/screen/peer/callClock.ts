/*
 * Turns seconds into clock text and a start time into a weekday with its hour, in the brand's time
 * zone.
 */
import { dateFormatter } from '@/core/domain/formatters';
import type { Locale } from '@/core/domain/types';
import { brand } from '@/core/domain/brand';
import { zonedHm } from '@/core/domain/brandTime';

const two = (value: number) => String(value).padStart(2, '0');

/**
 * Fractions are cut and negative values count as zero: 65.9 gives [0, 1, 5], and -3 gives [0, 0,
 * 0].
 */
function parts(seconds: number) {
  const total = Math.max(0, Math.floor(seconds));
  return [Math.floor(total / 3600), Math.floor(total / 60) % 60, total % 60] as const;
}

/** "01:05", "1:02:05" */
export function runningTime(seconds: number): string {
  const [hours, minutes, rest] = parts(seconds);
  return hours ? `${hours}:${two(minutes)}:${two(rest)}` : `${two(minutes)}:${two(rest)}`;
}

/** "1:05", "1:02:05" */
export function totalTime(seconds: number): string {
  const [hours, minutes, rest] = parts(seconds);
  return hours ? `${hours}:${two(minutes)}:${two(rest)}` : `${minutes}:${two(rest)}`;
}

/**
 * The ending "-u-nu-latn" asks for Latin digits in Arabic.
 */
const tags: Record<Locale, string> = {
  fr: 'fr-FR',
  ar: 'ar-MA-u-nu-latn',
  en: 'en-GB',
  es: 'es-ES',
};

/** "Lundi 14:30"; empty without a start. */
export function appointmentTime(start: string | null | undefined, locale: Locale): string {
  // Null, undefined and an empty text all end here, before a date is made of them.
  if (!start) return '';
  const at = new Date(start);
  const format = dateFormatter(tags[locale], {
    timeZone: brand.timezone,
    weekday: 'long',
  });
  const day = format.format(at);
  // French writes weekdays in small letters, so "lundi" becomes "Lundi"; Arabic letters have no
  // capitals and stay as they are.
  return `${day.charAt(0).toUpperCase()}${day.slice(1)} ${zonedHm(at.getTime())}`;
}
