import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { hiddenFromReader } from '@/client/settings/readerLabels';

export interface SearchRecedeProps {
  progress: SharedValue<number>;
  /** Of the search field: each block turns on the edge nearest to it. */
  side: 'above' | 'below';
  hidden?: boolean;
  children: ReactNode;
}

/** In degrees. */
const TILT = 10;
const DEPTH = 0.93;
const FADE = 0.72;

/** A block of the page that steps back while the search is open. */
export function SearchRecede({ progress, side, hidden = false, children }: SearchRecedeProps) {
  const direction = side === 'above' ? 1 : -1;
  const receding = useAnimatedStyle(() => {
    const p = progress.get();
    return {
      opacity: 1 + (FADE - 1) * p,
      transform: [
        { perspective: 900 },
        { rotateX: `${direction * TILT * p}deg` },
        { scale: 1 + (DEPTH - 1) * p },
      ],
    };
  });
  return (
    <Animated.View {...hiddenFromReader(hidden)} style={[styles[side], receding]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  above: { transformOrigin: 'bottom' },
  below: { transformOrigin: 'top' },
});
