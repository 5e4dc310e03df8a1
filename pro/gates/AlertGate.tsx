import { View } from 'react-native';

import type { AlertChannels } from '@/core/domain/phoneVerification';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { openSettingsPage } from '@/platform/settingsPage';
import { Button, Card, Screen, T } from '@/shell/ui';

import { alertGateText } from './alertGateText';

export interface AlertGateProps {
  channels: AlertChannels;
  /** The phone refuses the app's notifications. */
  denied: boolean;
  onRefresh: () => void;
  refreshing: boolean;
}

/** A professional who would not hear of a booking is hidden from clients until one way is on. */
export function AlertGate({ channels, denied, onRefresh, refreshing }: AlertGateProps) {
  const { locale } = useI18n();
  const text = alertGateText(locale);
  return (
    <Screen onRefresh={onRefresh} refreshing={refreshing}>
      <View style={{ gap: spacing.lg }}>
        <T variant="title" role="heading">
          {text.blockedTitle}
        </T>
        <T>{text.blockedBody}</T>
        <Card>
          <View style={{ gap: spacing.md }}>
            <T variant="heading" role="heading">
              {text.title}
            </T>
            <T variant="small" color="textMuted">
              {text.body}
            </T>
            {(['app', 'web'] as const).map((channel) => (
              <T key={channel}>
                {channels[channel] ? '✓' : '✗'} {text[channel]} :{' '}
                <T variant="bodyStrong">{channels[channel] ? text.on : text.off}</T>
              </T>
            ))}
            {!channels.app && (
              <T variant="small" color="textMuted">
                {text.inApp}
              </T>
            )}
            {!channels.app && denied && (
              <>
                <T variant="small" color="textMuted">
                  {text.settingsHelp}
                </T>
                <Button
                  icon="settings-outline"
                  title={text.settings}
                  onPress={() => void openSettingsPage()}
                />
              </>
            )}
          </View>
        </Card>
      </View>
    </Screen>
  );
}
