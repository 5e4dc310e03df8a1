import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Pressable, type PressableProps } from './Pressable';
import { usePressFeedback } from './usePressFeedback';

export interface PressAreaProps extends Omit<
  PressableProps,
  'style' | 'role' | 'children' | 'aria-label'
> {
  /** What a reader says; by default the texts inside. */
  label?: string;
  role?: 'button' | 'link' | 'imagebutton';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** For what is pressed and looks like no other control of the kit. */
export function PressArea({ label, role = 'button', style, ...area }: PressAreaProps) {
  const feedback = usePressFeedback();
  const isImage = role === 'imagebutton';
  return (
    <Pressable
      // A browser knows no button that is an image.
      role={isImage ? 'button' : role}
      accessibilityRole={isImage ? 'imagebutton' : undefined}
      aria-label={label}
      aria-disabled={area.disabled ?? undefined}
      {...area}
      style={({ pressed }) => [style, feedback(pressed)]}
    />
  );
}
