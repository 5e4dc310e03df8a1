import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { T } from '@/shell/ui';

export interface SheetPartProps {
  title?: string;
  hint?: string;
  children?: ReactNode;
}

/** One question of a sheet. */
export const SheetPart = ({ title, hint, children }: SheetPartProps) => (
  <View style={styles.part}>
    {title && <T variant="caption">{title}</T>}
    {children}
    {hint && (
      <T variant="small" color="textMuted">
        {hint}
      </T>
    )}
  </View>
);

const styles = StyleSheet.create({ part: { gap: spacing.sm, marginBottom: spacing.lg } });
