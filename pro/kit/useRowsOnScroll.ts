import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export interface RowsOnScroll {
  count: number;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/**
 * How many rows of a long list to draw: `step` more each time its end comes near. Another `list`
 * begins with its first rows again.
 */
export function useRowsOnScroll(step: number, list = ''): RowsOnScroll {
  const [count, setCount] = useState(step);
  const grown = useRef({ at: 0, to: 0 });
  const [drawn, setDrawn] = useState(list);
  if (drawn !== list) {
    setDrawn(list);
    setCount(step);
  }
  return {
    count,
    onScroll: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
      const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
      // Once for each height: the rows asked for last may not be drawn yet.
      const { at, to } = grown.current;
      if (below > layoutMeasurement.height || (contentSize.height === at && count === to)) return;
      grown.current = { at: contentSize.height, to: count + step };
      setCount(count + step);
    },
  };
}
