import { StyleSheet, View } from 'react-native';

import { settlementTone } from '@/core/domain/bookingStatus';
import { spacing } from '@/core/domain/theme';
import { proText } from '@/pro/texts';
import { ltr } from '@/shell/theme';
import { Badge, T } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';
import { Flow } from './Flow';

/** How far the job has come, and the rules of its payment. */
export function Progress() {
  const { tx, locale } = useProLang();
  const { booking, status } = useBookingDetail();
  const { payment, reference } = booking;
  return (
    <View style={styles.progress}>
      {status === 'pending' ? (
        <T variant="small" color="textMuted">
          {tx.flowLater}
        </T>
      ) : (
        <Flow status={status} declared={Boolean(payment?.cash_declared_at)} />
      )}
      {status === 'completed' && payment && (
        <Badge
          tone={settlementTone[payment.status]}
          label={proText(locale).earnings.settlement[payment.status]}
        />
      )}
      <T variant="small" color="textMuted">
        {tx.cashNote}
      </T>
      <T selectable variant="small" color="textMuted">
        {`${tx.ref} ${ltr(reference)}`}
      </T>
    </View>
  );
}

const styles = StyleSheet.create({ progress: { gap: spacing.md } });
