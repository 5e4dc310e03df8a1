import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { DirectionFrame } from './DirectionFrame';

/**
 * Around what a `Modal` shows. It covers the phone's own bars, also where the screen beneath needn't
 * keep clear of them: `useSafeAreaInsets` counts from the window again.
 */
export const ModalFrame = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <DirectionFrame>{children}</DirectionFrame>
  </SafeAreaProvider>
);
