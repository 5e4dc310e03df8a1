import { StyleSheet, View } from 'react-native';

import { textStart } from '@/core/i18n/direction';
import { useI18n } from '@/core/i18n/I18nProvider';

import { T } from './T';

export interface RowProps {
  label: string;
  value: string;
  /** For a total. */
  strong?: boolean;
}

export function Row({ label, value, strong = false }: RowProps) {
  const { rtl } = useI18n();
  return (
    <View style={styles.row}>
      <T
        variant={strong ? 'bodyStrong' : 'body'}
        color={strong ? 'text' : 'textMuted'}
        style={styles.label}
      >
        {label}
      </T>
      <T
        variant={strong ? 'heading' : 'bodyStrong'}
        style={[styles.value, { textAlign: textStart(!rtl) }]}
      >
        {value}
      </T>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 2 },
  label: { flex: 1 },
  // An amount stays in one piece; a long value wraps, rather than squeeze its label out.
  value: { flexShrink: 0, maxWidth: '55%' },
});
