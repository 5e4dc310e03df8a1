import { View } from 'react-native';

import type { BookingStatus } from '@/core/domain/types';
import type { TextKey } from '@/core/i18n/dictionaries';
import { formatChatCardWhen } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { spacing } from '@/core/domain/theme';
import { compactDateTime } from '@/market/bookings/bookingDates';
import { useCatalogNames } from '@/market/catalogue/useCatalogNames';
import { useZoneName } from '@/market/catalogue/useZoneName';
import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

import { useChat } from './ChatContext';
import { StatusChip } from './StatusChip';

const NO_BREAK_SPACE = '\u00A0';

const statusTexts: Partial<Record<BookingStatus, TextKey>> = {
  pending: 'chat.chipPending',
  accepted: 'chat.chipAccepted',
  in_progress: 'chat.chipInProgress',
  completed: 'chat.chipCompleted',
  rejected: 'chat.chipRejected',
  cancelled: 'chat.chipCancelled',
  expired: 'chat.chipExpired',
  disputed: 'chat.chipDisputed',
};

/** What the chat is about, always in sight. */
export function AppointmentCard() {
  const { t, locale } = useI18n();
  const styles = useStyles();
  const names = useCatalogNames();
  const zoneName = useZoneName();
  const { booking, peer, role } = useChat();
  const { status, scheduled_start } = booking;

  const isPro = role === 'professional';
  const service = names.service(booking.service_id, booking.service_name);
  const place = () => {
    const isSalon = booking.location_mode === 'salon';
    if (isPro) return t(isSalon ? 'chat.placeSalonPro' : 'chat.placeHomePro');
    if (!isSalon) return t('chat.placeHome');
    return peer.name ? t('chat.placeAt', { name: peer.name }) : t('chat.placeSalon');
  };
  const key = isPro && status === 'pending' ? 'chat.chipPendingPro' : statusTexts[status];
  const statusText = key ? t(key) : t(`booking.status.${status}`);
  return (
    <View
      accessible
      aria-label={`${service} · ${compactDateTime(scheduled_start, locale)}. ${statusText}`}
      style={styles.card}
    >
      <View style={styles.line}>
        <T variant="bodyStrong" numberOfLines={1} style={styles.name}>
          {service}
        </T>
        <T variant="small" color="textMuted" numberOfLines={1} style={styles.when}>
          {NO_BREAK_SPACE}· {formatChatCardWhen(scheduled_start, locale)}
        </T>
      </View>
      <View style={styles.line}>
        <T variant="small" color="textMuted" numberOfLines={1} style={styles.place}>
          {place()} · {zoneName(booking.zone_name)}
        </T>
        <StatusChip status={status} label={statusText} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    gap: 4,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 18,
    backgroundColor: colors.surface,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  when: { flexShrink: 0 },
  place: { flex: 1, marginEnd: spacing.sm },
}));
