import { isToRate, type BookingListRow } from './isToRate';
import { useRules } from '@/market/settings/useSettings';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice } from '@/shell/ui';

import { rateBannerText } from './rateBannerText';

export function RateBanner({ rows }: { rows: readonly BookingListRow[] }) {
  const { t, locale } = useI18n();
  const rules = useRules();
  const count = rows.filter((row) => isToRate(row, rules)).length;
  return count > 0 && <Notice icon="star-outline" text={rateBannerText(t, locale, count)} />;
}
