import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { T } from '@/shell/ui';

/** The head of a page of the salon. */
export const DisplayHeader = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View style={styles.header}>
    <T variant="display" role="heading">
      {title}
    </T>
    <T variant="small" color="textMuted">
      {subtitle}
    </T>
  </View>
);

const styles = StyleSheet.create({ header: { gap: spacing.xs } });
