import { ProReply } from '@/market/catalogue/ProReply';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Card, Section, Stars, T } from '@/shell/ui';

import { useBookingDetail } from './BookingDetailContext';

export function OwnReview() {
  const { t } = useI18n();
  const { review, professional } = useBookingDetail();
  if (!review) return null;
  return (
    <Section title={t('booking.yourReview')}>
      <Card>
        <Stars value={review.rating} />
        {review.comment !== '' && <T>{review.comment}</T>}
        <ProReply review={review} name={professional?.display_name ?? ''} />
      </Card>
    </Section>
  );
}
