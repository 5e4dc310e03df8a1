import { useMemo } from 'react';

import type { Locale } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';

import { dateFormats } from './dateFormats';
import { intlTags } from './intlTags';

export interface ProLanguage extends Pick<
  ReturnType<typeof dateFormats>,
  'day' | 'dayShort' | 'when' | 'stamp'
> {
  lang: Locale;
  locale: Locale;
  rtl: boolean;
  /** For formatters of one's own. */
  intl: string;
}

/** The language with its date formats; the same object until the language changes. */
export function useLang(): ProLanguage {
  const { locale, rtl } = useI18n();
  return useMemo(
    () => ({ lang: locale, locale, rtl, intl: intlTags[locale], ...dateFormats(locale) }),
    [locale, rtl],
  );
}
