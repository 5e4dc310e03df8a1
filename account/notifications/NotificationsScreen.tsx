import { Stack, useRouter } from 'expo-router';

import { useAuth } from '@/account/session';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Empty, Screen } from '@/shell/ui';

import { NotificationList } from './NotificationList';

export function NotificationsScreen() {
  const { t } = useI18n();
  const router = useRouter();
  const { profile } = useAuth();
  const signIn = <Button title={t('auth.signIn')} onPress={() => router.push('/(auth)/sign-in')} />;
  return (
    <>
      <Stack.Screen options={{ title: t('tabs.notifications') }} />
      {profile ? (
        <NotificationList />
      ) : (
        <Screen>
          <Empty icon="notifications-outline" title={t('notifications.signIn')} action={signIn} />
        </Screen>
      )}
    </>
  );
}
