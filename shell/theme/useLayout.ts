import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';

import { layoutFor, type LayoutMetrics } from './layoutMetrics';

export function useLayout(): LayoutMetrics {
  const { width, fontScale } = useWindowDimensions();
  return useMemo(() => layoutFor(width, fontScale), [width, fontScale]);
}
