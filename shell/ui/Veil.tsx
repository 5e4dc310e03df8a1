import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { isSecondTap } from './doubleTap';
import { Pressable } from './Pressable';

export interface VeilProps {
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Around what has come up over the screen: a press there closes it. */
export const Veil = ({ label, onPress, style }: VeilProps) =>
  Platform.OS === 'web' ? (
    // For the mouse alone: the keyboard has Escape, and its focus would begin on something unseen.
    <View {...onClick(onPress)} style={[StyleSheet.absoluteFill, style]} />
  ) : (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={[StyleSheet.absoluteFill, style]}
    />
  );

const onClick = (press: () => void): object => ({ onClick: () => isSecondTap() || press() });
