import type { ReactNode } from 'react';
import { View, type AccessibilityState, type StyleProp, type ViewStyle } from 'react-native';

import { elevation, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

import { pressedState } from './browserControls';
import { Pressable } from './Pressable';
import { usePressFeedback } from './usePressFeedback';

export interface CardProps {
  children?: ReactNode;
  /** Makes the whole card one button: put no other control inside. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  accessibilityState?: AccessibilityState;
}

export function Card({
  children,
  onPress,
  style,
  accessibilityLabel,
  accessibilityState = {},
}: CardProps) {
  const styles = useStyles();
  const feedback = usePressFeedback();
  if (!onPress) {
    return (
      <View style={[styles.card, style]} aria-label={accessibilityLabel}>
        {children}
      </View>
    );
  }
  const { selected, disabled, checked, busy, expanded } = accessibilityState;
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      {...pressedState(selected)}
      aria-disabled={disabled}
      aria-checked={checked}
      aria-busy={busy}
      aria-expanded={expanded}
      onPress={onPress}
      style={({ pressed }) => [styles.card, style, feedback(pressed)]}
    >
      {children}
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    gap: spacing.sm,
    padding: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 24,
    backgroundColor: colors.surface,
    ...elevation.card,
  },
}));
