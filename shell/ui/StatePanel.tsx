import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

import { Icon } from './Icon';
import type { IconName } from './Glyph';

interface StatePanelProps extends Pick<ViewProps, 'role' | 'aria-label'> {
  icon?: IconName;
  danger?: boolean;
  children: ReactNode;
}

/** What stands in place of content: loading, failed or empty. */
export function StatePanel({ icon, danger = false, children, ...accessibility }: StatePanelProps) {
  const styles = useStyles();
  return (
    <View style={styles.panel} {...accessibility}>
      {icon && (
        <View style={[styles.circle, danger && styles.danger]}>
          <Icon name={icon} size={28} color={danger ? 'danger' : 'accent'} />
        </View>
      )}
      {children}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    paddingVertical: spacing.xxxl,
    paddingHorizontal: spacing.xl,
  },
  circle: {
    width: 78,
    height: 78,
    borderRadius: 39,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.accentSoft,
  },
  danger: { backgroundColor: colors.dangerSoft },
}));
