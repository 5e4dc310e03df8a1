import type { ReactNode } from 'react';
import { View } from 'react-native';

import { minTouchTarget, radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Icon, usePressFeedback } from '.';
import { Pressable } from './Pressable';

export interface PickRowProps {
  /** All that a screen reader says of the row. */
  label: string;
  selected: boolean;
  /** Also called for the selected row, which then gives up its choice. */
  onPress: () => void;
  children: ReactNode;
}

/** One offer of a list from which the client picks one. */
export function PickRow({ label, selected, onPress, children }: PickRowProps) {
  const styles = useStyles();
  const feedback = usePressFeedback();
  return (
    <Pressable
      role="radio"
      aria-label={label}
      aria-checked={selected}
      onPress={onPress}
      style={({ pressed }) => [styles.row, selected && styles.selected, feedback(pressed)]}
    >
      {children}
      <View style={[styles.mark, selected && styles.picked]}>
        <Icon
          name={selected ? 'checkmark' : 'add'}
          size={22}
          color={selected ? 'textOnAccent' : 'accent'}
        />
      </View>
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.md,
    paddingHorizontal: spacing.sm,
    borderWidth: 1.5,
    borderColor: 'transparent',
    borderBottomColor: colors.border,
  },
  selected: {
    borderColor: colors.accent,
    borderBottomColor: colors.accent,
    borderRadius: radius.lg,
    backgroundColor: colors.accentSoft,
  },
  mark: {
    width: minTouchTarget,
    height: minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.accent,
    borderRadius: minTouchTarget / 2,
  },
  picked: { backgroundColor: colors.accent },
}));
