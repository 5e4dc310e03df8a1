import { useMemo } from 'react';

import { dateFormatter } from '@/core/domain/formatters';
import type { Locale } from '@/core/domain/types';
import { arDateTime } from '@/core/i18n/arabic';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { languageTag } from '@/core/i18n/locales';
import type { Translator } from '@/core/i18n/translate';
import { appointmentFormat, safeFormat, TZ } from '@/pro/kit';
import { TX, type AgendaTexts } from '@/pro/texts';

export interface AgendaLanguage {
  lang: Locale;
  rtl: boolean;
  t: Translator;
  tx: AgendaTexts;
  /** "Lundi 4 mai" */
  longDay: (now: number) => string;
  /** "lun. 4 mai, 10:00" */
  dateTime: (instant: string) => string;
  money: (cents: number) => string;
}

/** The agenda's texts and dates; the same object until the language changes. */
export function useAgendaLang(): AgendaLanguage {
  const { locale: lang, rtl, t } = useI18n();
  return useMemo(() => {
    const tag = languageTag(lang);
    const day = dateFormatter(tag, {
      weekday: 'long',
      day: 'numeric',
      month: 'long',
      timeZone: TZ,
    });
    const appointment = appointmentFormat(lang);
    return {
      lang,
      rtl,
      t,
      tx: TX[lang],
      longDay: (now) => {
        const text = safeFormat(day, now);
        return text.charAt(0).toLocaleUpperCase(tag) + text.slice(1);
      },
      dateTime: (instant) =>
        lang === 'ar' ? arDateTime(instant) : safeFormat(appointment, instant),
      money: (cents) => formatMoney(cents, lang),
    };
  }, [lang, rtl, t]);
}
