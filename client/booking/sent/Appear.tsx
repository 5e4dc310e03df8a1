import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, type StyleProp, type ViewStyle } from 'react-native';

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
  const [progress] = useState(() => new Animated.Value(isStill ? 1 : 0));

  useEffect(() => {
    progress.setValue(isStill ? 1 : 0);
    if (isStill) return;
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION_MS[kind],
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start();
    return () => animation.stop();
  }, [trigger, kind, isStill, progress]);

  const from = (start: number, end: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  return (
    <Animated.View
      style={[
        { opacity: progress },
        { transform: kind === 'pop' ? [{ scale: from(0.6, 1) }] : [{ translateY: from(12, 0) }] },
        style,
      ]}
    >
      {children}
    </Animated.View>
  );
}
