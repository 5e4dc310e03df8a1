import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';

import { useTheme } from '@/shell/theme';

import { blurIntensity } from './blurIntensity';
import type { SearchBlurProps } from './SearchVeil';

const AnimatedBlur = Animated.createAnimatedComponent(BlurView);

export function SearchBlur({ progress }: SearchBlurProps) {
  const { scheme } = useTheme();
  const animatedProps = useAnimatedProps(() => ({ intensity: blurIntensity(progress.get()) }));
  return (
    <AnimatedBlur
      tint={scheme === 'dark' ? 'dark' : 'light'}
      animatedProps={animatedProps}
      style={StyleSheet.absoluteFill}
    />
  );
}
