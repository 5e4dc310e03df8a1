import type { ReactNode } from 'react';
import { StyleSheet, type LayoutChangeEvent, type ViewStyle } from 'react-native';

import { SearchMotion, type SearchProgress } from './searchMotion';

export interface SearchLiftProps {
  progress: SearchProgress;
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

function lift(progress: number): ViewStyle {
  'worklet';
  // Rounded: at its end a spring gives numbers like 3e-7, which are no part of a colour.
  const shade = (0.18 * Math.max(0, progress)).toFixed(3);
  return {
    transform: [{ scale: 1 + 0.015 * progress }],
    boxShadow: `0px 14px 30px rgba(0, 0, 0, ${shade})`,
  };
}

/** Raises the search field above the veil. */
export const SearchLift = (props: SearchLiftProps) => (
  <SearchMotion {...props} styleAt={lift} style={styles.field} />
);

const styles = StyleSheet.create({
  field: { zIndex: 2, elevation: 2, marginBottom: 16, borderRadius: 17 },
});
