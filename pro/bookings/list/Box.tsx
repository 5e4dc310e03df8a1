import type { ReactNode } from 'react';
import { View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

export interface BoxProps {
  /** "warning" asks for an answer. */
  tone: 'info' | 'warning';
  children: ReactNode;
}

/** A question or a fact that stands out from the rest of a booking. */
export function Box({ tone, children }: BoxProps) {
  const styles = useStyles();
  return <View style={[styles.box, tone === 'warning' && styles.warning]}>{children}</View>;
}

const useStyles = makeStyles((colors) => ({
  box: {
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: radius.lg,
    backgroundColor: colors.accentSoft,
  },
  warning: { borderWidth: 1.5, borderColor: colors.accent },
}));
