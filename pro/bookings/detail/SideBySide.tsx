import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { spacing } from '@/core/domain/theme';

/** Buttons in one line while their words fit into it. */
export const SideBySide = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

/** For each of the buttons. */
export const sideStyle: ViewStyle = { flexGrow: 1 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
