import { Stack } from 'expo-router';

import { useI18n } from '@/core/i18n/I18nProvider';

import { AccountMenu } from './AccountMenu';

export function AccountMenuScreen() {
  const { t } = useI18n();
  return (
    <>
      <Stack.Screen options={{ title: t('v4.account') }} />
      <AccountMenu />
    </>
  );
}
