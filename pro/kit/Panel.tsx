import type { ReactNode } from 'react';
import { View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

export interface PanelProps {
  title?: string;
  hint?: string;
  children?: ReactNode;
  /** Asks for something to be done. */
  highlight?: boolean;
}

export function Panel({ title, hint, children, highlight = false }: PanelProps) {
  const styles = useStyles();
  return (
    <View style={[styles.panel, highlight && styles.highlight]}>
      {title ? (
        <T variant="heading" role="heading">
          {title}
        </T>
      ) : null}
      {hint ? (
        <T variant="small" color="textMuted">
          {hint}
        </T>
      ) : null}
      {children}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  panel: {
    gap: spacing.sm,
    marginBottom: spacing.lg,
    padding: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.xl,
    backgroundColor: colors.surface,
  },
  highlight: { borderColor: colors.accent, backgroundColor: colors.accentSoft },
}));
