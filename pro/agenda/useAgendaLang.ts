import { useMemo } from 'react';

import type { Locale } from '@/core/domain/types';
import { arDateTime } from '@/core/i18n/arabic';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import type { Translator } from '@/core/i18n/translate';
import { dateFormats } from '@/pro/kit';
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
    const { longDay, when } = dateFormats(lang);
    return {
      lang,
      rtl,
      t,
      tx: TX[lang],
      longDay,
      dateTime: lang === 'ar' ? arDateTime : when,
      money: (cents) => formatMoney(cents, lang),
    };
  }, [lang, rtl, t]);
}
