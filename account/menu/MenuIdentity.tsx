import { useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import { View } from 'react-native';

import { useAuth } from '@/account/session';
import type { Profile } from '@/core/api/records';
import { displayEmail } from '@/core/domain/phoneLogin';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { AccountIdentity, Button, Hero, SwitchCard } from '@/shell/ui';

import { openProSpace } from './openProSpace';
import { ProSwitchCard } from './ProSwitchCard';

/** Whose account it is, or how to get one, and the way to the professionals' space. */
export function MenuIdentity() {
  const { profile } = useAuth();
  return profile ? <OwnIdentity profile={profile} /> : <GuestIdentity />;
}

function OwnIdentity({ profile }: { profile: Profile }) {
  const { t } = useI18n();
  const { isDemo } = useAuth();
  const fullName = `${profile.first_name} ${profile.last_name}`.trim();
  return (
    <AccountIdentity
      title={t('v4.myAccount')}
      name={fullName || t('v4.myAccount')}
      subtitle={isDemo ? t('demo.fictitious') : (displayEmail(profile.email) ?? '')}
      onPressName={() => router.push('/account')}
      switchCard={profile.role === 'admin' ? null : <ProSwitchCard />}
    />
  );
}

function GuestIdentity() {
  const { t } = useI18n();
  const queryClient = useQueryClient();
  return (
    <View style={{ gap: spacing.md }}>
      <Hero title={t('menu.guestTitle')} body={t('menu.guestBody')} />
      <Button title={t('auth.signIn')} onPress={() => router.push('/(auth)/sign-in')} />
      <Button
        variant="secondary"
        title={t('auth.signUp')}
        onPress={() => router.push('/(auth)/sign-up')}
      />
      <SwitchCard
        icon="briefcase-outline"
        title={t('space.guestPro')}
        onPress={() => openProSpace(queryClient, null)}
      />
    </View>
  );
}
