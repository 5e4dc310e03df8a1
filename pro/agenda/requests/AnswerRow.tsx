import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';

/** Two answers side by side, or one above the other where their words need the room. */
export const AnswerRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});

export const answerStyles = StyleSheet.create({ answer: { flexGrow: 1, flexBasis: 200 } });
