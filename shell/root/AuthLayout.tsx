import { Stack } from 'expo-router/stack';

import { useI18n } from '@/core/i18n/I18nProvider';
import { useHeaderOptions } from '@/shell/ui/useHeaderOptions';

/** The sign-in screens have a stack of their own, which the root shows without a header. */
export function AuthLayout() {
  const { t } = useI18n();
  return (
    <Stack screenOptions={useHeaderOptions()}>
      <Stack.Screen name="sign-in" options={{ title: t('auth.signIn') }} />
      <Stack.Screen name="sign-up" options={{ title: t('auth.signUp') }} />
      <Stack.Screen name="forgot-password" options={{ title: t('auth.resetTitle') }} />
    </Stack>
  );
}
