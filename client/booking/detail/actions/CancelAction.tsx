import { StyleSheet, View } from 'react-native';

import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import { useRules } from '@/market/settings/useSettings';
import { canCustomerCancel } from '@/core/domain/bookingRules';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, T } from '@/shell/ui';

/** Opens the panel that asks before the booking is cancelled. */
export function CancelAction() {
  const { t } = useI18n();
  const rules = useRules();
  const { booking, status, now, panel, openPanel } = useBookingDetail();
  if (!canCustomerCancel(booking, rules, now).allowed) return null;
  return (
    <View style={styles.action}>
      <Button
        variant="danger"
        title={t('booking.cancel')}
        disabled={panel === 'cancel'}
        onPress={() => openPanel('cancel')}
      />
      {status === 'accepted' && (
        <T variant="small" color="textMuted" center>
          {t('booking.cancelPolicy', { hours: rules.cancellation_cutoff_hours })}
        </T>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ action: { marginTop: spacing.sm, gap: spacing.sm } });
