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
  const progress = useSharedValue(isStill ? 1 : 0);

  useEffect(() => {
    if (isStill) {
      progress.set(1);
      return;
    }
    progress.set(0);
    progress.set(withTiming(1, { duration: DURATION_MS[kind], easing: Easing.out(Easing.cubic) }));
  }, [trigger, kind, isStill, progress]);

  const animated = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform:
      kind === 'pop'
        ? [{ scale: 0.6 + 0.4 * progress.get() }]
        : [{ translateY: 12 * (1 - progress.get()) }],
  }));
  return <Animated.View style={[animated, style]}>{children}</Animated.View>;
}
