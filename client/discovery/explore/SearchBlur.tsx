import { BlurView } from 'expo-blur';
import { Platform, StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedProps } from 'react-native-reanimated';

import { useTheme } from '@/shell/theme';

import type { SearchProgress } from './searchMotion';

export interface SearchBlurProps {
  progress: SearchProgress;
}

const MAX_BLUR = 12;

const AnimatedBlur = Animated.createAnimatedComponent(BlurView);

/** Blurs what lies under it. On Android what lies there blurs itself, as it steps back. */
export const SearchBlur = (props: SearchBlurProps) =>
  Platform.OS === 'android' ? null : <Blur {...props} />;

function Blur({ progress }: SearchBlurProps) {
  const { scheme } = useTheme();
  const animatedProps = useAnimatedProps(() => ({
    // Not from the start: a faint blur looks like a fault of the screen.
    intensity: interpolate(progress.get(), [0.15, 1], [0, MAX_BLUR], 'clamp'),
  }));
  return (
    <AnimatedBlur
      tint={scheme === 'dark' ? 'dark' : 'light'}
      animatedProps={animatedProps}
      style={StyleSheet.absoluteFill}
    />
  );
}
