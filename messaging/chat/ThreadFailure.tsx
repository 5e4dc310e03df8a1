import { StyleSheet, View } from 'react-native';

import { minTouchTarget } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice, Press, T, useErrorMessage } from '@/shell/ui';

export interface ThreadFailureProps {
  error: Error;
  onRetry: () => void;
}

/** New messages can't be read; those that are here stay. */
export function ThreadFailure({ error, onRetry }: ThreadFailureProps) {
  const { t } = useI18n();
  const errorMessage = useErrorMessage();
  return (
    <View>
      <Notice tone="danger" icon="cloud-offline-outline" text={errorMessage(error)} />
      <Press role="button" onPress={onRetry} style={styles.retry}>
        <T variant="bodyStrong" color="accent">
          {t('common.retry')}
        </T>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  retry: { minHeight: minTouchTarget, alignSelf: 'center', justifyContent: 'center' },
});
