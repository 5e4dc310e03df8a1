import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';

import type { RequestPrice } from './useRequestPrice';

/** What the client will pay, or that it is being worked out. */
export function useTotalText({ totalCents }: RequestPrice): string {
  const { t, locale } = useI18n();
  return totalCents === null ? t('booking.totalPending') : formatMoney(totalCents, locale);
}
