import type { StyleProp, ViewStyle } from 'react-native';

import { radioKeys } from './browserControls';
import { Pressable, type PressableProps } from './Pressable';
import { usePressFeedback } from './usePressFeedback';

export interface PressProps extends Omit<PressableProps, 'style' | 'onPress'> {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A control that looks like none of the others. Give it its `role`, and a name. */
export function Press({ style, onPress, ...press }: PressProps) {
  const feedback = usePressFeedback();
  const takesSpace = press.role !== undefined && press.role !== 'button';
  return (
    <Pressable
      {...press}
      {...(takesSpace && radioKeys(onPress))}
      onPress={onPress}
      style={({ pressed }) => [style, feedback(pressed)]}
    />
  );
}
