import { Stack } from 'expo-router';

import { useAuth } from '@/account/session';
import { useI18n } from '@/core/i18n/I18nProvider';
import { SignInFirst } from '@/shell/ui';

import { NotificationList } from './NotificationList';

export function NotificationsScreen() {
  const { t } = useI18n();
  const { profile } = useAuth();
  return (
    <>
      <Stack.Screen options={{ title: t('tabs.notifications') }} />
      {profile ? (
        <NotificationList />
      ) : (
        <SignInFirst icon="notifications-outline" title={t('notifications.signIn')} />
      )}
    </>
  );
}
