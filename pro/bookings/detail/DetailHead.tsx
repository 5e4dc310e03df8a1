import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Notice, StatusBadge, T } from '@/shell/ui';

import { useProCatalog } from '@/pro/kit';
import { useProLang } from '../useProLang';
import { SeriesBox } from '../list/SeriesBox';
import { useBookingDetail } from './BookingDetailContext';

/** Where the booking stands, what it brings in and what it is about. */
export function DetailHead() {
  const { money } = useProLang();
  const { serviceName } = useProCatalog();
  const { booking, status, reward, series, embedded, flash, busy, act } = useBookingDetail();
  const { quantity, total_cents } = booking;

  return (
    <>
      <View style={styles.head}>
        <View style={styles.line}>
          <View style={styles.status}>
            <StatusBadge status={status} />
          </View>
          <T variant="heading">{money(reward ? reward.paid : total_cents)}</T>
        </View>
        <T variant={embedded ? 'heading' : 'title'} role="heading">
          {(series ? '↻ ' : '') + serviceName(booking) + (quantity > 1 ? ` × ${quantity}` : '')}
        </T>
      </View>
      {flash && <Notice announce tone="success" icon="checkmark-circle" text={flash} />}
      {series && (
        <SeriesBox quiet stopInMore b={booking} s={status} sr={series} busy={busy} act={act} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  head: { gap: spacing.sm },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  status: { flex: 1 },
});
