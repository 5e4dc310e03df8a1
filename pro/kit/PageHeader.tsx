import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { T } from '@/shell/ui';

export interface PageHeaderProps {
  title: string;
  subtitle?: string;
  /** At the end of the line: a button, a badge. */
  right?: ReactNode;
}

export function PageHeader({ title, subtitle, right }: PageHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <T variant="title" role="heading" aria-level={1}>
          {title}
        </T>
        {subtitle ? (
          <T variant="small" color="textMuted">
            {subtitle}
          </T>
        ) : null}
      </View>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.md,
    marginBottom: spacing.lg,
  },
  texts: { flex: 1, gap: spacing.xs },
});
