import { useI18n } from '@/core/i18n/I18nProvider';

import type { PinIssue } from './workCity';

/** What to do about a pin in the wrong place. */
export function usePinIssueText(): (issue: PinIssue) => string {
  const { t, locale } = useI18n();
  return (issue) =>
    issue.kind === 'closed'
      ? t('v4.cityNotOpen')
      : t('v4.pinOtherCity', { city: issue.city.names[locale] });
}
