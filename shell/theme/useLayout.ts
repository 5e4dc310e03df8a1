import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';

import { layoutFor, type LayoutMetrics } from './layoutMetrics';

export function useLayout(): LayoutMetrics {
  const { width } = useWindowDimensions();
  return useMemo(() => layoutFor(width), [width]);
}
