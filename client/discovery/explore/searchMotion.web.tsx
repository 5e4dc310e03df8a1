import { View, type ViewProps, type ViewStyle } from 'react-native';

import { useReducedMotion } from '@/shell/theme';

/*
 * A browser animates between two styles by itself, more smoothly than a script can, and without
 * the phones' animation library, which would double what the first screen has to load.
 */

export type SearchProgress = 0 | 1;

export const OPENING_MS = 650;
const CLOSING_MS = 500;

export const useSearchFocus = (open: boolean): SearchProgress => (open ? 1 : 0);

export interface SearchMotionProps extends ViewProps {
  progress: SearchProgress;
  styleAt: (progress: number) => ViewStyle;
}

export function SearchMotion({ progress, styleAt, style, ...props }: SearchMotionProps) {
  const isStill = useReducedMotion();
  const duration = progress === 1 ? OPENING_MS : CLOSING_MS;
  const transition: object = {
    transitionProperty: 'opacity, transform, box-shadow, backdrop-filter',
    transitionDuration: `${isStill ? 0 : duration}ms`,
    // Close to the phones' spring without overshoot.
    transitionTimingFunction: 'cubic-bezier(0.22, 0.8, 0.3, 1)',
  };
  return <View {...props} style={[style, styleAt(progress), transition]} />;
}
