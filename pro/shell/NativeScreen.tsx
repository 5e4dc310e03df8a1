import { useState, type ComponentType } from 'react';

import type { ProScreenProps } from '@/pro/kit';
import { ErrorState, Screen as Frame } from '@/shell/ui';

import { NativeBoundary } from './NativeBoundary';

export interface NativeScreenProps {
  Screen: ComponentType<ProScreenProps>;
  given: ProScreenProps;
}

/** One screen of the space. When it can't be drawn, the bars and the other screens go on. */
export function NativeScreen({ Screen, given }: NativeScreenProps) {
  const [failure, setFailure] = useState<{ reason: unknown } | null>(null);
  if (failure) {
    return (
      <Frame>
        <ErrorState error={failure.reason} onRetry={() => setFailure(null)} />
      </Frame>
    );
  }
  return (
    <NativeBoundary
      onFail={(reason) => {
        console.warn('[pro-natif] repli vue web', given.path, reason);
        setFailure({ reason });
      }}
    >
      <Screen {...given} />
    </NativeBoundary>
  );
}
