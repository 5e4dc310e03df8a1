import { StyleSheet } from 'react-native';

import { minTouchTarget } from '@/core/domain/theme';

import { Glyph, type IconName } from './Glyph';
import { Pressable, type PressableProps } from './Pressable';

export interface PhotoButtonProps extends Pick<PressableProps, 'repeats'> {
  icon: IconName;
  label: string;
  onPress: () => void;
}

/** A round button over a photo that fills the screen. */
export const PhotoButton = ({ icon, label, ...press }: PhotoButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    {...press}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Glyph name={icon} size={24} color="#FFFFFF" />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    width: minTouchTarget,
    height: minTouchTarget,
    borderRadius: minTouchTarget / 2,
    alignItems: 'center',
    justifyContent: 'center',
    // Seen on a white photo and on the black around it.
    backgroundColor: 'rgba(70, 62, 68, 0.7)',
  },
  pressed: { opacity: 0.6 },
});
