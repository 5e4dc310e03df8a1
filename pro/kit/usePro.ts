import { useMemo } from 'react';

import type { Locale } from '@/core/domain/types';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { proText, type ProTexts } from '@/pro/texts';

import { dateFormats, type DateFormat } from './dateFormats';
import { intlTags } from './intlTags';

export interface ProContext {
  tx: ProTexts;
  locale: Locale;
  rtl: boolean;
  /** For formatters of one's own. */
  intl: string;
  money: (cents: number) => string;
  /** "09:05" */
  time: DateFormat;
  /** "5 mars 2025" */
  date: DateFormat;
  /** "05/03/2025 09:05" */
  dateTime: DateFormat;
}

/** The texts and formats of the professionals' space; the same objects until the language changes. */
export function usePro(): ProContext {
  const { locale, rtl } = useI18n();
  return useMemo(() => {
    const { time, day, dateTime } = dateFormats(locale);
    return {
      tx: proText(locale),
      locale,
      rtl,
      intl: intlTags[locale],
      money: (cents) => formatMoney(cents, locale),
      time,
      date: day,
      dateTime,
    };
  }, [locale, rtl]);
}
