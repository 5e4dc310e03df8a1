import type { ReactNode } from 'react';

import { makeStyles } from '@/shell/theme';
import { Icon, type IconName, Pressable, TOP_BAR_ROUND } from '@/shell/ui';
import { pressedState } from '@/shell/ui/browserControls';

export interface RoundButtonProps {
  label: string;
  icon: IconName;
  onPress: () => void;
  /** Given for a button that leads to a place of its own. */
  selected?: boolean;
  children?: ReactNode;
}

/** A button of the top bar. */
export function RoundButton({ label, icon, onPress, selected, children }: RoundButtonProps) {
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...pressedState(selected)}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        selected && styles.selected,
        pressed && styles.pressed,
      ]}
    >
      <Icon name={icon} size={22} color={selected ? 'textOnAccent' : 'text'} />
      {children}
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  button: {
    width: TOP_BAR_ROUND,
    height: TOP_BAR_ROUND,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TOP_BAR_ROUND / 2,
    backgroundColor: colors.surface,
  },
  selected: { backgroundColor: colors.accent },
  pressed: { opacity: 0.6 },
}));
