import { StyleSheet, View } from 'react-native';

import { readerLine } from '@/shell/ui/readerLabels';
import { spacing } from '@/core/domain/theme';
import type { Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Icon, T } from '@/shell/ui';

import { useCategoryVisit } from '@/market/catalogue/useCategoryVisit';

export interface ExtraPromiseProps {
  service: Pick<Service, 'category_id'>;
}

/** Promises that nothing is added without consent, where work is found on the spot. */
export function ExtraPromise({ service }: ExtraPromiseProps) {
  const { t } = useI18n();
  if (!useCategoryVisit(service)) return null;
  const title = t('extra.promise');
  const body = t('extra.promiseBody');
  return (
    <View accessible aria-label={readerLine(title, body)} style={styles.row}>
      <Icon name="shield-checkmark-outline" color="accent" />
      <View style={styles.texts}>
        <T variant="bodyStrong">{title}</T>
        <T variant="small" color="textMuted">
          {body}
        </T>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  texts: { flex: 1 },
});
