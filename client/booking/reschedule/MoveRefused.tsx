import { useRules } from '@/market/settings/useSettings';
import type { Booking } from '@/core/api/records';
import type { BookingRules, Permission, RescheduleRefusal } from '@/core/domain/bookingRules';
import type { Locale } from '@/core/domain/types';
import { formatDateTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import type { Translator } from '@/core/i18n/translate';
import { Button, Empty, goBack, Screen } from '@/shell/ui';

interface MoveRefusedProps {
  booking: Booking;
  /** Allowed when it is the offer that is gone. */
  permission: Permission<RescheduleRefusal>;
}

export function MoveRefused({ booking, permission }: MoveRefusedProps) {
  const { t, locale } = useI18n();
  const rules = useRules();
  const title = permission.allowed
    ? t('errors.OFFER_NOT_AVAILABLE')
    : refusalText(permission.reason, { t, locale, rules, booking });
  return (
    <Screen>
      <Empty
        icon="calendar-outline"
        title={title}
        action={<Button variant="secondary" title={t('common.back')} onPress={() => goBack()} />}
      />
    </Screen>
  );
}

interface Circumstances {
  t: Translator;
  locale: Locale;
  rules: BookingRules;
  booking: Booking;
}

function refusalText(
  reason: RescheduleRefusal,
  { t, locale, rules, booking }: Circumstances,
): string {
  switch (reason) {
    case 'RESCHEDULE_LIMIT':
      return t('reschedule.limit', { n: String(rules.max_customer_reschedules) });
    case 'RESCHEDULE_WINDOW_PASSED':
      return t('reschedule.tooLate', { hours: String(rules.cancellation_cutoff_hours) });
    case 'PROPOSAL_PENDING':
      return t('reschedule.answerFirst');
    case 'REQUEST_PENDING':
      return t('reschedule.pendingBody', {
        date: booking.requested_start ? formatDateTime(booking.requested_start, locale) : '',
      });
    case 'INVALID_TRANSITION':
      return t('errors.OFFER_NOT_AVAILABLE');
  }
}
