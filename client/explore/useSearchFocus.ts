import { useEffect } from 'react';
import {
  ReduceMotion,
  useSharedValue,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';

/** How far the page has made room for the search: 0 at rest, 1 once the search is open. */
export function useSearchFocus(open: boolean): SharedValue<number> {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(
      withSpring(open ? 1 : 0, {
        duration: open ? 650 : 500,
        dampingRatio: 1,
        reduceMotion: ReduceMotion.System,
      }),
    );
  }, [open, progress]);
  return progress;
}
