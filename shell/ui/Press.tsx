import type { StyleProp, ViewStyle } from 'react-native';

import { Pressable, type PressableProps } from './Pressable';
import { usePressFeedback } from './usePressFeedback';

export interface PressProps extends Omit<PressableProps, 'style' | 'onPress'> {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A control that looks like none of the others. Give it its `role`, and a name. */
export function Press({ style, ...press }: PressProps) {
  const feedback = usePressFeedback();
  return <Pressable {...press} style={({ pressed }) => [style, feedback(pressed)]} />;
}
