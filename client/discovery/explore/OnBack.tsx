import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onHardwareBack } from '@/platform/onHardwareBack';

/**
 * While it is drawn and in front, Android's back button does this in place of leaving the app. A
 * component of its own: a change of tab would else draw the whole page again.
 */
export function OnBack({ run }: { run: () => void }) {
  const isInFront = useIsFocused();
  const goBack = useEffectEvent(() => {
    run();
    return true;
  });
  useEffect(() => (isInFront ? onHardwareBack(() => goBack()) : undefined), [isInFront]);
  return null;
}
