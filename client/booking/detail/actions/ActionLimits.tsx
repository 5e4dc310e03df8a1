import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import { useRules } from '@/market/settings/useSettings';
import { canCustomerCancel, canCustomerReschedule } from '@/core/domain/bookingRules';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice } from '@/shell/ui';

/** Why the client can no longer cancel or move a booking that still stands. */
export function ActionLimits() {
  const { t } = useI18n();
  const rules = useRules();
  const { booking, now } = useBookingDetail();
  const cancelling = canCustomerCancel(booking, rules, now);
  const moving = canCustomerReschedule(booking, rules, now);

  if (!cancelling.allowed) {
    return cancelling.reason === 'CANCELLATION_WINDOW_PASSED' ? (
      <Notice
        tone="neutral"
        text={t('booking.cancelTooLate', { hours: rules.cancellation_cutoff_hours })}
      />
    ) : null;
  }
  return !moving.allowed && moving.reason === 'RESCHEDULE_LIMIT' ? (
    <Notice
      tone="neutral"
      text={t('reschedule.limit', { n: String(rules.max_customer_reschedules) })}
    />
  ) : null;
}
