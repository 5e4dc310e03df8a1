import { useMemo } from 'react';

import type { Locale } from '@/core/domain/types';
import { formatDuration, formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import type { Translator } from '@/core/i18n/translate';
import { dateFormats, intlTags, type Moment } from '@/pro/kit';

import { minutesLeft } from './minutesLeft';
import { proScreensText, type ProScreensTexts } from './texts/proScreensText';

export interface ProScreensLanguage {
  locale: Locale;
  rtl: boolean;
  t: Translator;
  tx: ProScreensTexts;
  /** For formatters of one's own. */
  intl: string;
  money: (cents: number) => string;
  /** "lun. 4 mai, 10:00" */
  when: (instant: Moment) => string;
  /** Of minutes: "1 h 30". */
  duration: (minutes: number) => string;
  /** "3 h 05"; null in the last minute and after it. */
  timeLeft: (deadline: string | null | undefined, now?: number) => string | null;
}

/** Texts and formats for requests and bookings; the same object until the language changes. */
export function useProLang(): ProScreensLanguage {
  const { locale, rtl, t } = useI18n();
  return useMemo(() => {
    const { when } = dateFormats(locale);
    const duration = (minutes: number) => formatDuration(minutes, locale);
    return {
      locale,
      rtl,
      t,
      tx: proScreensText(locale),
      intl: intlTags[locale],
      money: (cents) => formatMoney(cents, locale),
      when: (instant) => keepDateTogether(when(instant), locale),
      duration,
      timeLeft: (deadline, now) => {
        const minutes = minutesLeft(deadline, now);
        return minutes === null ? null : duration(minutes);
      },
    };
  }, [locale, rtl, t]);
}

/** An Arabic date cut in two by the end of a line reads in the wrong order. */
export const keepDateTogether = (text: string, locale: Locale): string =>
  locale === 'ar' ? text.replace(/\s/g, '\u00A0') : text;
