import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Button, Notice, useErrorMessage } from '@/shell/ui';

import { useAgendaLang } from '../useAgendaLang';

export interface DayFailedProps {
  error: unknown;
  onRetry: () => void;
}

/** Stays above the hours wherever they are scrolled to: one that was not read looks free. */
export function DayFailed({ error, onRetry }: DayFailedProps) {
  const { t } = useAgendaLang();
  const errorMessage = useErrorMessage();
  return (
    <View style={styles.failed}>
      <View style={styles.reason}>
        <Notice tone="danger" icon="cloud-offline-outline" text={errorMessage(error)} />
      </View>
      <Button
        variant="secondary"
        icon="refresh"
        title={t('common.retry')}
        onPress={onRetry}
        style={styles.retry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Side by side on a phone held sideways, which has little height.
  failed: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.sm,
    paddingBottom: spacing.md,
  },
  reason: { flexGrow: 1, flexShrink: 1, flexBasis: 260 },
  retry: { flexGrow: 1 },
});
