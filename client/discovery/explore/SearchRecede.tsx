import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { hiddenFromReader } from '@/shell/ui/readerLabels';

import { SearchMotion, type SearchProgress } from './searchMotion';

export interface SearchRecedeProps {
  progress: SearchProgress;
  /** Of the search field: each block turns on the edge nearest to it. */
  side: 'above' | 'below';
  hidden?: boolean;
  children: ReactNode;
}

/** In degrees. */
const TILT = 10;
const DEPTH = 0.93;
const FADE = 0.72;

// Worklets are no hoisted functions: each stands below those it calls.
function recede(progress: number, tilt: number): ViewStyle {
  'worklet';
  return {
    opacity: 1 + (FADE - 1) * progress,
    transform: [
      { perspective: 900 },
      { rotateX: `${(tilt * progress).toFixed(2)}deg` },
      { scale: 1 + (DEPTH - 1) * progress },
    ],
  };
}

function recedeAbove(progress: number): ViewStyle {
  'worklet';
  return recede(progress, TILT);
}

function recedeBelow(progress: number): ViewStyle {
  'worklet';
  return recede(progress, -TILT);
}

/** A block of the page that steps back while the search is open. */
export const SearchRecede = ({ progress, side, hidden = false, children }: SearchRecedeProps) => (
  <SearchMotion
    {...hiddenFromReader(hidden)}
    progress={progress}
    styleAt={side === 'above' ? recedeAbove : recedeBelow}
    style={styles[side]}
  >
    {children}
  </SearchMotion>
);

const styles = StyleSheet.create({
  above: { transformOrigin: 'bottom' },
  below: { transformOrigin: 'top' },
});
