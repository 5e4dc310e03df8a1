import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { T } from '@/shell/ui';

export interface PageHeaderProps {
  title: string;
  subtitle?: string;
  /** At the end of the title's line: a badge. */
  right?: ReactNode;
}

export function PageHeader({ title, subtitle, right }: PageHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <T variant="title" role="heading" aria-level={1} style={styles.title}>
          {title}
        </T>
        {right}
      </View>
      {subtitle ? (
        <T variant="small" color="textMuted">
          {subtitle}
        </T>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: spacing.xs, marginBottom: spacing.lg },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.md },
  title: { flex: 1 },
});
