import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, T } from '@/shell/ui';

import { useBookAgain } from './useBookAgain';
import { useNextStep } from './useNextStep';

/** Once a booking has ended: its review, then the next booking. */
export function NextStep() {
  const { t } = useI18n();
  const { primary } = useNextStep();
  const { panel, openPanel } = useBookingDetail();
  if (primary === 'review') {
    return (
      <Button
        variant="strong"
        icon="star-outline"
        title={t('booking.review')}
        disabled={panel === 'review'}
        onPress={() => openPanel('review')}
      />
    );
  }
  return primary === 'rebook' && <BookAgain />;
}

function BookAgain() {
  const { t } = useI18n();
  const { status } = useBookingDetail();
  const { isSameOffer, bookAgain } = useBookAgain();
  return (
    <>
      <Button
        variant="strong"
        icon="repeat-outline"
        title={t('booking.bookAgain')}
        onPress={bookAgain}
      />
      {isSameOffer && (status === 'completed' || status === 'cancelled') && (
        <T variant="small" color="textMuted" center>
          {t('booking.bookAgainHint')}
        </T>
      )}
    </>
  );
}
