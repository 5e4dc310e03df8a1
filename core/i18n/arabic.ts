import { brand } from '@/core/domain/brand';
import { toMs } from '@/core/domain/instants';
import type { Instant } from '@/core/domain/types';
import { offsetMs } from '@/core/domain/zonedTime';

import { AR_NOUNS, type ArabicNoun, type ArabicNounName } from './arabicNouns';

export { AR_NOUNS, type ArabicNoun, type ArabicNounName };

/** Sunday first. */
export const AR_WEEKDAYS = [
  'الأحد',
  'الاثنين',
  'الثلاثاء',
  'الأربعاء',
  'الخميس',
  'الجمعة',
  'السبت',
] as const;

/** January first, as Moroccans name them. */
export const AR_MONTHS = [
  'يناير',
  'فبراير',
  'مارس',
  'أبريل',
  'ماي',
  'يونيو',
  'يوليوز',
  'غشت',
  'شتنبر',
  'أكتوبر',
  'نونبر',
  'دجنبر',
] as const;

export type ArabicPluralCategory = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

export function arPluralCategory(n: number): ArabicPluralCategory {
  const whole = Math.trunc(Math.abs(n));
  if (whole === 0) return 'zero';
  if (whole === 1) return 'one';
  if (whole === 2) return 'two';
  const lastTwoDigits = whole % 100;
  if (lastTwoDigits >= 3 && lastTwoDigits <= 10) return 'few';
  return lastTwoDigits >= 11 ? 'many' : 'other';
}

/** Tanwin fatha at the end, with or without its alif: the accusative that follows 11 to 99 only. */
const ACCUSATIVE_ENDING = /\u064B\u0627?$/;

/** The number and its noun; callers that say one and two in words handle these first. */
export function arNumberWith(n: number, few: string, many: string): string {
  const category = arPluralCategory(n);
  if (category === 'few') return `${n} ${few}`;
  return `${n} ${category === 'many' ? many : many.replace(ACCUSATIVE_ENDING, '')}`;
}

export type ArabicCountedForms = readonly [one: string, two: string, few: string, many: string];

/** The same with one and two in words, for a unit that has no entry among the nouns. */
export function arCounted(n: number, [one, two, few, many]: ArabicCountedForms): string {
  if (n === 1) return one;
  return n === 2 ? two : arNumberWith(n, few, many);
}

export interface ArabicPluralOptions {
  /** The whole text for none. */
  zero?: string;
  /** "A service" instead of "one service". */
  short?: boolean;
  /** After a preposition, or as an object. */
  genitive?: boolean;
}

export function arPlural(
  n: number,
  noun: ArabicNounName | ArabicNoun,
  { zero, short = false, genitive = false }: ArabicPluralOptions = {},
): string {
  const forms: ArabicNoun = typeof noun === 'string' ? AR_NOUNS[noun] : noun;
  const category = arPluralCategory(n);
  switch (category) {
    case 'zero':
      return zero ?? `0 ${forms.few}`;
    case 'one':
      return short ? forms.one : forms.oneFull;
    case 'two':
      return genitive ? forms.twoGen : forms.two;
    default:
      if (category === 'other' && forms.hundred !== undefined) return `${n} ${forms.hundred}`;
      return arNumberWith(n, forms.few, forms.many);
  }
}

export interface ArabicDurationOptions {
  genitive?: boolean;
  /** From this many hours on, whole days alone. */
  daysFrom?: number;
}

export function arDuration(
  minutes: number,
  { genitive = false, daysFrom }: ArabicDurationOptions = {},
): string {
  const style = { short: true, genitive };
  const total = Math.max(0, Math.round(minutes));
  if (daysFrom !== undefined && total >= daysFrom * 60) {
    return arPlural(Math.floor(total / 1440), 'day', style);
  }

  const hours = Math.floor(total / 60);
  const rest = total % 60;
  const restText = arPlural(rest, 'minute', { ...style, zero: '0 دقيقة' });
  if (hours === 0) return restText;
  const hoursText = arPlural(hours, 'hour', style);
  return rest === 0 ? hoursText : `${hoursText} و${restText}`;
}

export function arAgo(minutes: number): string {
  if (minutes < 1) return 'منذ لحظات';
  return `منذ ${arDuration(minutes, { genitive: true, daysFrom: 24 })}`;
}

export interface ArabicDateOptions {
  timeZone?: string;
  /** Left out unless asked for. */
  year?: boolean;
  /** Shown unless set to false. */
  weekday?: boolean;
}

export function arDate(
  instant: Instant,
  { timeZone = brand.timezone, year = false, weekday = true }: ArabicDateOptions = {},
): string {
  const clock = wallClock(instant, timeZone);
  if (!clock) return '';
  const dayAndMonth = `${clock.getUTCDate()} ${AR_MONTHS[clock.getUTCMonth()]}`;
  const date = year ? `${dayAndMonth} ${clock.getUTCFullYear()}` : dayAndMonth;
  return weekday ? `${AR_WEEKDAYS[clock.getUTCDay()]}، ${date}` : date;
}

export function arTime(instant: Instant, timeZone: string = brand.timezone): string {
  const clock = wallClock(instant, timeZone);
  return clock ? clock.toISOString().slice(11, 16) : '';
}

export function arDateTime(instant: Instant, options: ArabicDateOptions = {}): string {
  const date = arDate(instant, options);
  return date && `${date} في ${arTime(instant, options.timeZone)}`;
}

/**
 * The zone's wall clock, to be read as if it were UTC. Null for an instant that cannot be read: a
 * list must not fall over one bad row.
 */
function wallClock(instant: Instant, timeZone: string): Date | null {
  const ms = toMs(instant);
  return Number.isNaN(ms) ? null : new Date(ms + offsetMs(ms, timeZone));
}
