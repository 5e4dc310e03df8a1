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
  return {
    transform: [{ scale: 1 + 0.015 * progress }],
    boxShadow: `0px 14px 30px rgba(0, 0, 0, ${0.18 * progress})`,
  };
}

/** Raises the search field above the veil. */
export const SearchLift = (props: SearchLiftProps) => (
  <SearchMotion {...props} styleAt={lift} style={styles.field} />
);

const styles = StyleSheet.create({
  field: { zIndex: 2, elevation: 2, marginBottom: 16, borderRadius: 17 },
});
