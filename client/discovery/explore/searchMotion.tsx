import { useEffect } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';

/** How far the page has made room for the search: 0 at rest, 1 once the search is open. */
export type SearchProgress = SharedValue<number>;

export const OPENING_MS = 650;
const CLOSING_MS = 500;

export function useSearchFocus(open: boolean): SearchProgress {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(
      withSpring(open ? 1 : 0, {
        duration: open ? OPENING_MS : CLOSING_MS,
        dampingRatio: 1,
        reduceMotion: ReduceMotion.System,
      }),
    );
  }, [open, progress]);
  return progress;
}

export interface SearchMotionProps extends ViewProps {
  progress: SearchProgress;
  /** A worklet: it runs for each frame, away from the screens' own code. */
  styleAt: (progress: number) => ViewStyle;
}

export function SearchMotion({ progress, styleAt, style, ...props }: SearchMotionProps) {
  const moving = useAnimatedStyle(() => styleAt(progress.get()));
  return <Animated.View {...props} style={[style, moving]} />;
}
