import { router } from 'expo-router';
import { useEffect } from 'react';
import { View } from 'react-native';

import { useBecomeProfessional } from '@/account';
import { useAuth } from '@/account/session';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { liquidReady } from '@/shell/liquid';
import { Button, Hero, Notice, Screen, T, useErrorMessage } from '@/shell/ui';

import { SuspendedScreen } from './SuspendedScreen';

/** For everybody but an active professional. */
export function ProGateScreen({ onSwitchToClient }: { onSwitchToClient?: () => void }) {
  const { profile } = useAuth();
  useEffect(liquidReady, []);

  if (!profile) return <GuestGate />;
  if (profile.status !== 'active') return <SuspendedScreen onSwitchToClient={onSwitchToClient} />;
  return profile.role === 'customer' ? <BecomeProfessional /> : <StaffGate />;
}

function StaffGate() {
  const { t } = useI18n();
  return (
    <Screen>
      <Hero
        eyebrow={t('space.proTitle')}
        title={t('space.staffNoPro')}
        body={t('space.staffNoProHint')}
      />
    </Screen>
  );
}

function BecomeProfessional() {
  const { t } = useI18n();
  const errorMessage = useErrorMessage();
  const become = useBecomeProfessional();
  return (
    <Screen>
      <Hero
        eyebrow={t('space.proTitle')}
        title={t('space.becomeConfirm')}
        body={t('space.becomeConfirmBody')}
      />
      <View style={{ gap: spacing.md }}>
        <Button
          icon="briefcase-outline"
          title={t('space.becomePro')}
          loading={become.isPending}
          onPress={() => become.mutate()}
        />
        {become.isError && <Notice tone="danger" text={errorMessage(become.error)} />}
      </View>
    </Screen>
  );
}

/** Seen for a moment at most: the app leads guests to sign-in by itself. */
function GuestGate() {
  const { t } = useI18n();
  return (
    <Screen>
      <Hero
        eyebrow={t('space.proTitle')}
        title={t('space.guestPro')}
        body={t('space.guestProHint')}
      />
      <View style={{ gap: spacing.md }}>
        <Button
          variant="secondary"
          title={t('auth.signIn')}
          onPress={() => router.push('/(auth)/sign-in')}
        />
        <Button
          variant="strong"
          title={t('auth.signUp')}
          onPress={() => router.push('/(auth)/sign-up')}
        />
        <T variant="small" color="textMuted">
          {t('space.becomeProHint')}
        </T>
      </View>
    </Screen>
  );
}
