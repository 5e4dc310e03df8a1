import { useEffect, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useReducedMotion } from '@/shell/theme';

const DURATION_MS = { slide: 260, pop: 380 };

export interface AppearProps {
  children: ReactNode;
  /** Rises into place, or grows. */
  kind?: keyof typeof DURATION_MS;
  /** Each change plays it again. */
  trigger?: unknown;
  style?: StyleProp<ViewStyle>;
}

export function Appear({ children, kind = 'slide', trigger, style }: AppearProps) {
  const isStill = useReducedMotion();
  const progress = useSharedValue(0);

  useEffect(() => {
    if (isStill) {
      progress.value = 1;
      return;
    }
    progress.value = 0;
    progress.value = withTiming(1, {
      duration: DURATION_MS[kind],
      easing: Easing.out(Easing.cubic),
    });
  }, [trigger, kind, isStill, progress]);

  const animated = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform:
      kind === 'pop'
        ? [{ scale: 0.6 + 0.4 * progress.value }]
        : [{ translateY: 12 * (1 - progress.value) }],
  }));
  return <Animated.View style={[animated, style]}>{children}</Animated.View>;
}
