import { StyleSheet } from 'react-native';

import type { Booking } from '@/core/api/records';
import type { BookingStatus } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { responseByText } from '@/core/i18n/localizedContent';
import { quoted } from '@/core/i18n/punctuation';
import type { Translator } from '@/core/i18n/translate';
import { isolate } from '@/shell/theme';
import { Notice, T } from '@/shell/ui';

import { useBookingDetail } from './BookingDetailContext';
import { hasStatusSteps, StatusSteps } from './StatusSteps';

/** What the server writes down when nobody gave a reason. It tells the client nothing new. */
const DEFAULT_STATUS_REASONS: readonly string[] = [
  'Annulée par le client',
  'Refusée par le professionnel',
];

/** Where the booking stands, and why when it came to nothing. */
export function BookingStatusSection() {
  const { t, locale } = useI18n();
  const { booking, status, now } = useBookingDetail();
  const reason = givenReason(booking, status);

  return (
    <>
      {hasStatusSteps(status) ? (
        <StatusSteps
          status={status}
          note={
            status === 'pending'
              ? responseByText(t, locale, booking.expires_at, booking.scheduled_start, now)
              : statusHelp(t, status)
          }
        />
      ) : (
        <Notice
          tone={status === 'disputed' ? 'danger' : 'info'}
          text={t(`booking.statusHelp.${status}`)}
          announce={false}
        />
      )}
      {reason && (
        <T variant="small" color="textMuted" style={styles.reason}>
          {quoted(isolate(reason), locale)}
        </T>
      )}
    </>
  );
}

const statusHelp = (t: Translator, status: BookingStatus): string | undefined =>
  status === 'in_progress' || status === 'rejected' || status === 'expired'
    ? t(`booking.statusHelp.${status}`)
    : undefined;

function givenReason({ status_reason }: Booking, status: BookingStatus): string | null {
  const cameToNothing = status === 'rejected' || status === 'cancelled';
  return cameToNothing && status_reason && !DEFAULT_STATUS_REASONS.includes(status_reason)
    ? status_reason
    : null;
}

const styles = StyleSheet.create({
  reason: { fontStyle: 'italic' },
});
