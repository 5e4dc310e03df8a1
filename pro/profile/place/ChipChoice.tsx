import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { T } from '@/shell/ui';

export interface ChipChoiceProps {
  label: string;
  /** Radio chips. */
  children: ReactNode;
}

/** One choice of several, under its name. */
export function ChipChoice({ label, children }: ChipChoiceProps) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.choice}>
      <T variant="bodyStrong">{label}</T>
      <View style={styles.chips}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: spacing.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
