import { useMemo } from 'react';

import { brand } from '@/core/domain/brand';
import { dateFormatter } from '@/core/domain/formatters';
import type { Locale } from '@/core/domain/types';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { languageTag } from '@/core/i18n/locales';
import { proText, type ProTexts } from '@/pro/texts';

import { intlTags } from './intlTags';
import { safeFormat, type Moment } from './safeFormat';

/** The time zone of every day and time in the professionals' space. */
export const TZ = brand.timezone;

export interface ProContext {
  tx: ProTexts;
  locale: Locale;
  rtl: boolean;
  /** For formatters of one's own. */
  intl: string;
  money: (cents: number) => string;
  /** "09:05" */
  time: (value: Moment) => string;
  /** "5 mars 2025" */
  date: (value: Moment) => string;
  /** "05/03/2025 09:05" */
  dateTime: (value: Moment) => string;
}

/** The texts and formats of the professionals' space; the same objects until the language changes. */
export function usePro(): ProContext {
  const { locale, rtl } = useI18n();
  return useMemo(() => ({ rtl, ...proFormats(locale) }), [locale, rtl]);
}

function proFormats(locale: Locale): Omit<ProContext, 'rtl'> {
  const formatter = (tag: string, options: Intl.DateTimeFormatOptions) =>
    dateFormatter(tag, { ...options, timeZone: TZ });

  const tag = languageTag(locale);
  const clock = formatter(languageTag('en'), {
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  });
  const longDate = formatter(tag, { day: 'numeric', month: 'long', year: 'numeric' });
  const shortDate = formatter(tag, { day: '2-digit', month: '2-digit', year: 'numeric' });

  const time = (value: Moment) => safeFormat(clock, value);
  return {
    tx: proText(locale),
    locale,
    intl: intlTags[locale],
    money: (cents) => formatMoney(cents, locale),
    time,
    date: (value) => safeFormat(longDate, value),
    dateTime: (value) => `${safeFormat(shortDate, value)} ${time(value)}`,
  };
}
