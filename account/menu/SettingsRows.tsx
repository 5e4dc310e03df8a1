import { router } from 'expo-router';

import { useAuth, usePhoneVerifyRow } from '@/account/session';
import { useI18n } from '@/core/i18n/I18nProvider';
import { PreferenceRows } from '@/shell/root/PreferenceRows';
import { AccountGroup, MenuRow } from '@/shell/ui';

import { menuText } from './menuText';

export function SettingsRows() {
  const { t, locale } = useI18n();
  const { profile } = useAuth();
  const verifiesPhone = usePhoneVerifyRow();
  const text = menuText(locale);
  return (
    <AccountGroup title={text.settings}>
      <PreferenceRows space="client" />
      {profile && (
        <MenuRow
          icon="options-outline"
          title={text.notifRow}
          onPress={() => router.push('/settings')}
        />
      )}
      {profile && verifiesPhone && (
        <MenuRow
          icon="shield-checkmark-outline"
          title={t('phoneVerify.rowVerify')}
          onPress={() => router.push('/verifier-telephone')}
        />
      )}
    </AccountGroup>
  );
}
