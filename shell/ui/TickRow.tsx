import type { ReactNode } from 'react';
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

import { Icon } from './Icon';
import { Press } from './Press';

export interface TickRowProps {
  /** All that a screen reader says of the row. */
  label: string;
  ticked: boolean;
  onPress: () => void;
  /** The choice is on its way; the tick changes when it has arrived. */
  busy?: boolean;
  children: ReactNode;
}

/** Something to tick, with its text beside the box. */
export function TickRow({ label, ticked, onPress, busy = false, children }: TickRowProps) {
  const styles = useStyles();
  return (
    <Press
      role="checkbox"
      aria-label={label}
      aria-checked={ticked}
      aria-busy={busy}
      disabled={busy}
      onPress={onPress}
      style={[styles.row, busy && styles.busy]}
    >
      <Icon
        name={ticked ? 'checkbox' : 'square-outline'}
        size={24}
        color={ticked ? 'accent' : 'textMuted'}
      />
      <View style={styles.texts}>{children}</View>
    </Press>
  );
}

const useStyles = makeStyles(() => ({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.xs,
  },
  busy: { opacity: 0.6 },
  texts: { flex: 1 },
}));
