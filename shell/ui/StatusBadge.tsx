import { bookingStatusTone } from '@/core/domain/bookingStatus';
import type { BookingStatus } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';

import { Badge } from './Badge';
import type { IconName } from './Glyph';

export interface StatusBadgeProps {
  status: BookingStatus;
}

const icons: Record<BookingStatus, IconName> = {
  pending: 'time-outline',
  accepted: 'checkmark-circle',
  in_progress: 'play-circle-outline',
  completed: 'checkmark-done-circle',
  rejected: 'close-circle-outline',
  expired: 'time-outline',
  cancelled: 'close-circle-outline',
  disputed: 'alert-circle-outline',
  unconfirmed: 'help-circle-outline',
};

export function StatusBadge({ status }: StatusBadgeProps) {
  const { t } = useI18n();
  // To a client, a request on its way is good news, not a warning.
  return status === 'pending' ? (
    <Badge label={t('v4.awaitingReply')} tone="success" icon={icons.pending} />
  ) : (
    <Badge
      label={t(`booking.status.${status}`)}
      tone={bookingStatusTone[status]}
      icon={icons[status]}
    />
  );
}
