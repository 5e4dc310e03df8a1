import { View } from 'react-native';

import type { Notification } from '@/core/api/records';
import { radius, spacing } from '@/core/domain/theme';
import { formatDateTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import type { RenderedNotification } from '@/core/i18n/notifications/renderNotification';
import { makeStyles } from '@/shell/theme';
import { Icon, Pressable, T } from '@/shell/ui';
import { readerLine } from '@/shell/ui/readerLabels';

import { notificationIcon } from './notificationIcon';

export interface NotificationRowProps {
  notification: Notification;
  text: RenderedNotification;
  onPress: () => void;
}

export function NotificationRow({ notification, text, onPress }: NotificationRowProps) {
  const styles = useStyles();
  const { t, locale } = useI18n();
  const { title, body } = text;
  const isUnread = !notification.read_at;
  const date = formatDateTime(notification.created_at, locale);
  return (
    <Pressable
      role="button"
      aria-label={readerLine(isUnread && t('common.unreadMark'), title, body, date)}
      onPress={onPress}
      style={({ pressed }) => [styles.row, isUnread && styles.unread, pressed && styles.pressed]}
    >
      <Icon name={notificationIcon(notification.type)} size={22} color="accent" />
      <View style={styles.texts}>
        <T variant="bodyStrong">{title}</T>
        {body ? (
          <T variant="small" color="textMuted">
            {body}
          </T>
        ) : null}
        <T variant="caption" color="textMuted">
          {date}
        </T>
      </View>
      {isUnread && <View style={styles.dot} />}
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    gap: spacing.md,
    padding: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.lg,
    backgroundColor: colors.surface,
  },
  unread: { backgroundColor: colors.accentSoft },
  pressed: { opacity: 0.8 },
  texts: { flex: 1, gap: 2 },
  dot: { width: 10, height: 10, marginTop: 6, borderRadius: 5, backgroundColor: colors.accent },
}));
