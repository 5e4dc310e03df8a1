import { useRouter } from 'expo-router';

import { useAuth } from '@/account/session';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Empty, Screen } from '@/shell/ui';

import { BookingList } from './BookingList';

export function BookingsScreen() {
  const { profile } = useAuth();
  if (!profile) return <SignInFirst />;
  return (
    <Screen scroll={false} padded={false}>
      <BookingList />
    </Screen>
  );
}

function SignInFirst() {
  const { t } = useI18n();
  const router = useRouter();
  return (
    <Screen>
      <Empty
        icon="calendar-outline"
        title={t('auth.required')}
        body={t('auth.requiredBody')}
        action={<Button title={t('auth.signIn')} onPress={() => router.push('/(auth)/sign-in')} />}
      />
    </Screen>
  );
}
