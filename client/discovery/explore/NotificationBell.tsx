/*
 * Shows a bell that opens the notifications and marks unread ones with a filled icon and a dot.
 * The count comes from a shared query, so it redraws when that query's data changes.
 */
import { useQuery } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { View } from 'react-native';

import { side } from '@/core/i18n/direction';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';

import { RoundButton } from './RoundButton';
import { unreadNotifications } from './unreadNotifications';

export function NotificationBell() {
  const { t } = useI18n();
  const styles = useStyles();
  const router = useRouter();
  // Until a first answer, or if that fails, the count is 0 and the bell looks as it does with
  // nothing unread.
  const { data: unread = 0 } = useQuery(unreadNotifications());
  // The dot carries no text, so the count goes into the label: 3 unread adds "(3)".
  const label = t('tabs.notifications');
  return (
    <RoundButton
      icon={unread > 0 ? 'notifications' : 'notifications-outline'}
      label={unread > 0 ? `${label} (${unread})` : label}
      onPress={() => router.push('/notifications')}
    >
      {unread > 0 && <View style={[styles.dot, { [side('right')]: 2 }]} />}
    </RoundButton>
  );
}

/**
 * The dot's horizontal side is set where it is drawn, as it depends on the reading direction.
 */
const useStyles = makeStyles((colors) => ({
  dot: {
    position: 'absolute',
    top: 2,
    width: 10,
    height: 10,
    borderWidth: 2,
    borderColor: colors.surface,
    borderRadius: 5,
    backgroundColor: colors.danger,
  },
}));
