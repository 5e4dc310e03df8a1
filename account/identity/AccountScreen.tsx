import { Stack } from 'expo-router';

import { useAuth } from '@/account/session';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Loading, Screen } from '@/shell/ui';

import { IdentityForm } from './IdentityForm';

/** The names and the number of whoever is signed in. */
export function AccountScreen() {
  const { t } = useI18n();
  const { profile } = useAuth();
  return (
    <>
      <Stack.Screen options={{ title: t('profile.personal') }} />
      {/* Keyed: nobody continues what another person began to type. */}
      {profile ? (
        <IdentityForm key={profile.id} profile={profile} />
      ) : (
        <Screen>
          <Loading />
        </Screen>
      )}
    </>
  );
}
