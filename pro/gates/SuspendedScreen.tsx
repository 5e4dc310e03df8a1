import { router } from 'expo-router';
import { View } from 'react-native';

import { useAuth } from '@/account/session';
import { settings } from '@/core/domain/settings';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { accountText } from '@/pro/texts';
import { Button, Hero, Screen, T } from '@/shell/ui';

import { usePublicSupportEmail, writeTo } from '@/market/settings/supportMail';

export interface SuspendedScreenProps {
  /** In the reviewers' words. */
  reason?: string | null;
  onSwitchToClient?: () => void;
}

export function SuspendedScreen({ reason, onSwitchToClient }: SuspendedScreenProps) {
  const { t, locale } = useI18n();
  const { signOut } = useAuth();
  const supportEmail = usePublicSupportEmail() ?? settings.supportEmail;
  const text = accountText(locale);
  const shownReason = reason?.trim();

  return (
    <Screen>
      <Hero eyebrow={t('space.proTitle')} title={text.suspendedTitle} body={text.suspendedBody} />
      <View style={{ gap: spacing.md }}>
        {shownReason ? (
          <View>
            <T variant="small" color="textMuted">
              {text.suspendedReason}
            </T>
            <T variant="bodyStrong">{shownReason}</T>
          </View>
        ) : null}
        <Button icon="mail-outline" title={text.help} onPress={() => writeTo(supportEmail)} />
        <Button
          variant="secondary"
          icon="swap-horizontal-outline"
          title={text.toClient}
          onPress={onSwitchToClient ?? (() => router.replace('/(tabs)/compte'))}
        />
        <Button
          variant="ghost"
          icon="log-out-outline"
          title={text.signOut}
          onPress={() => void signOut()}
        />
      </View>
    </Screen>
  );
}
