import type { ComponentType } from 'react';

import type { ProScreenProps } from '@/pro/kit';

import { NativeBoundary } from './NativeBoundary';

export interface NativeScreenProps {
  Screen: ComponentType<ProScreenProps>;
  given: ProScreenProps;
}

/** One screen of the space. When it can't be drawn, its web page takes its place. */
export const NativeScreen = ({ Screen, given }: NativeScreenProps) => (
  <NativeBoundary
    onFail={(reason) => {
      console.warn('[pro-natif] repli vue web', given.path, reason);
      given.go(`${given.path}?web=1`);
    }}
  >
    <Screen {...given} />
  </NativeBoundary>
);
