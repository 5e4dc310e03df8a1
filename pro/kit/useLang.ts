import { useMemo } from 'react';

import { brand } from '@/core/domain/brand';
import { dateFormatter } from '@/core/domain/formatters';
import type { Locale } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { languageTag } from '@/core/i18n/locales';

import { appointmentFormat } from './appointmentFormat';
import { intlTags } from './intlTags';
import { safeFormat, type Moment } from './safeFormat';

export interface ProLanguage {
  lang: Locale;
  locale: Locale;
  rtl: boolean;
  /** For formatters of one's own. */
  intl: string;
  /** "5 mars 2025"; takes a bare day too. */
  day: (value: Moment) => string;
  /** "5 mars"; takes a bare day too. */
  dayShort: (value: Moment) => string;
  /** "mer. 5 mars, 09:05" */
  when: (value: Moment) => string;
  /** "5 mars 2025, 09:05"; empty for nothing. */
  stamp: (value: Moment) => string;
}

/** The language with its date formats; the same object until the language changes. */
export function useLang(): ProLanguage {
  const { locale, rtl } = useI18n();
  return useMemo(() => ({ rtl, ...dayFormats(locale) }), [locale, rtl]);
}

function dayFormats(locale: Locale): Omit<ProLanguage, 'rtl'> {
  const formatter = (options: Intl.DateTimeFormatOptions) =>
    dateFormatter(languageTag(locale), { ...options, timeZone: brand.timezone });

  const long = formatter({ day: 'numeric', month: 'long', year: 'numeric' });
  const short = formatter({ day: 'numeric', month: 'long' });
  const appointment = appointmentFormat(locale);
  const record = formatter({ dateStyle: 'medium', timeStyle: 'short', hourCycle: 'h23' });

  return {
    lang: locale,
    locale,
    intl: intlTags[locale],
    day: (value) => safeFormat(long, atNoon(value)),
    dayShort: (value) => safeFormat(short, atNoon(value)),
    when: (value) => safeFormat(appointment, value),
    stamp: (value) => (value ? safeFormat(record, value) : ''),
  };
}

/** A bare day is that day in any zone. */
const atNoon = (value: Moment): Moment =>
  typeof value === 'string' && value.length === 10 ? `${value}T12:00:00Z` : value;
