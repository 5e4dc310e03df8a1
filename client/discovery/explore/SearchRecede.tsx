import type { ReactNode } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';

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
/** Android blurs no background, but a view itself, from its version 12 on. */
const BLUR = Platform.OS === 'android' ? 2.4 : 0;

// Worklets are no hoisted functions: each stands below those it calls.
function recede(progress: number, tilt: number): ViewStyle {
  'worklet';
  const blur = BLUR * progress;
  return {
    // None at rest: an effect keeps a picture of the whole block.
    ...(BLUR > 0 && { filter: blur > 0.1 ? [{ blur }] : [] }),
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
