import {
  Pressable as NativePressable,
  type GestureResponderEvent,
  type PressableProps as NativePressableProps,
} from 'react-native';

import { isSecondTap } from './doubleTap';

export interface PressableProps extends NativePressableProps {
  /** For steppers and the like, where each of several quick presses counts. */
  repeats?: boolean;
}

/**
 * The one thing to press: every button, row and chip is made of it. It answers every press but the
 * second tap of a double tap, which falls unread on whatever the first one has put there. What may
 * not begin twice is `disabled` while it is under way, and looks busy.
 */
export function Pressable({ onPress, repeats = false, ...props }: PressableProps) {
  const press = (event: GestureResponderEvent) => {
    if (repeats || !isSecondTap()) onPress?.(event);
    // A link would else still be followed by the browser.
    else event.preventDefault?.();
  };
  return <NativePressable {...props} onPress={onPress && press} />;
}
