import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, ErrorState, T, type QueryState } from '@/shell/ui';

export interface NobodyDueProps {
  records: Pick<QueryState<unknown>, 'data' | 'isError' | 'error' | 'refetch'>;
  go?: (href: string) => void;
}

/** In place of the clients who are due: there are none, or nobody knows. */
export function NobodyDue({ records, go }: NobodyDueProps) {
  const { t } = useI18n();
  if (records.isError && records.data === undefined) {
    return <ErrorState error={records.error} onRetry={() => void records.refetch()} />;
  }
  return (
    <View style={styles.empty}>
      <T color="textMuted">{t('proEmpty.loyalty')}</T>
      {go && (
        <Button
          variant="secondary"
          title={t('proEmpty.loyaltyAction')}
          onPress={() => go('/pro/clientes')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ empty: { gap: spacing.md } });
