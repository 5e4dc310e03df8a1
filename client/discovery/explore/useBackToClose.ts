import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onHardwareBack } from '@/platform/onHardwareBack';

/** Android's back button closes an open search first, and only then leaves the app. */
export function useBackToClose(isOpen: boolean, close: () => void): void {
  const isInFront = useIsFocused();
  const goBack = useEffectEvent(() => {
    close();
    return true;
  });
  useEffect(
    () => (isOpen && isInFront ? onHardwareBack(() => goBack()) : undefined),
    [isOpen, isInFront],
  );
}
