import { FactLine } from '@/client/discovery/catalogue/FactLine';
import { useI18n } from '@/core/i18n/I18nProvider';
import { oneDecimal } from '@/shell/theme';

export interface ReviewLineProps {
  avg: number;
  count: number;
}

export function ReviewLine({ avg, count }: ReviewLineProps) {
  const { t, locale } = useI18n();
  return count ? (
    <FactLine
      icon="star"
      text={`${oneDecimal(avg, locale)} · ${t('pro.reviewsCount', { count })}`}
    />
  ) : (
    <FactLine icon="chatbox-outline" text={t('v4.noReview')} />
  );
}
