import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Empty, Screen } from '@/shell/ui';

export interface PageFailedProps {
  /** The server has given too many sessions lately. */
  isLimited: boolean;
  onRetry: () => void;
}

export function PageFailed({ isLimited, onRetry }: PageFailedProps) {
  const { t } = useI18n();
  return (
    <Screen>
      <View style={{ gap: spacing.lg }}>
        {isLimited ? (
          <Empty icon="time-outline" title={t('space.tooManyTries')} />
        ) : (
          <Empty icon="cloud-offline-outline" title={t('space.offline')} />
        )}
        <Button icon="refresh" title={t('space.retry')} onPress={onRetry} />
      </View>
    </Screen>
  );
}
