/*
 * Draws a round, bordered button around one icon, with room for something extra on top, such as
 * the bell's dot.
 */
import type { ReactNode } from 'react';

import { minTouchTarget } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Icon, type IconName, Pressable } from '@/shell/ui';

export interface RoundButtonProps {
  icon: IconName;
  /**
   * Names the button for a screen reader; the icon alone shows no words.
   */
  label: string;
  onPress: () => void;
  /**
   * Drawn after the icon in the same centred box, so a child that is not positioned absolutely
   * would push the icon aside.
   */
  children?: ReactNode;
}

export function RoundButton({ icon, label, onPress, children }: RoundButtonProps) {
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={6}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name={icon} size={20} />
      {children}
    </Pressable>
  );
}

/**
 * Half the side as radius makes the square a circle.
 */
const useStyles = makeStyles((colors) => ({
  button: {
    width: minTouchTarget,
    height: minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: minTouchTarget / 2,
    backgroundColor: colors.surface,
  },
  pressed: { opacity: 0.6 },
}));
