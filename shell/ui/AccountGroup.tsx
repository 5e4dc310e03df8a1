import type { ReactNode } from 'react';
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

import { Eyebrow } from './Eyebrow';

export interface AccountGroupProps {
  title?: string;
  /** Menu rows. */
  children?: ReactNode;
}

export function AccountGroup({ title, children }: AccountGroupProps) {
  const styles = useStyles();
  return (
    <View style={[styles.box, title ? styles.titled : undefined]}>
      {title ? <Eyebrow text={title} /> : null}
      <View style={styles.clip}>
        <View style={styles.rows}>{children}</View>
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: {
    gap: spacing.xs,
    marginBottom: spacing.md,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.sm,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 18,
    backgroundColor: colors.surface,
  },
  titled: { paddingTop: spacing.lg },
  clip: { overflow: 'hidden' },
  // Cuts off the line under the last row, which the box's own edge replaces.
  rows: { gap: spacing.xs, marginBottom: -1 },
}));
