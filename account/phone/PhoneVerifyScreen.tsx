import { Stack } from 'expo-router';

import { useAuth } from '@/account/session';
import { supabase } from '@/core/api/backend';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice, Screen } from '@/shell/ui';

import { PhoneVerifySteps } from './PhoneVerifySteps';

export function PhoneVerifyScreen() {
  const { t } = useI18n();
  const { profile, isDemo } = useAuth();
  return (
    <Screen>
      <Stack.Screen options={{ title: t('phoneVerify.title') }} />
      {isDemo || !supabase || !profile ? (
        <Notice tone="neutral" text={t('errors.PHONE_VERIFICATION_OFF')} />
      ) : (
        <PhoneVerifySteps key={profile.id} />
      )}
    </Screen>
  );
}
