import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onEscape } from '@/platform/onEscape';
import { onHardwareBack } from '@/platform/onHardwareBack';

export interface OnBackProps {
  run: () => void;
  /** For the key of that name in a browser. */
  escape: () => void;
}

/**
 * While it is drawn and in front, Android's back button does this in place of leaving the app. A
 * component of its own: a change of tab would else draw the whole page again.
 */
export function OnBack({ run, escape }: OnBackProps) {
  const isInFront = useIsFocused();
  const goBack = useEffectEvent(() => {
    run();
    return true;
  });
  const leave = useEffectEvent(escape);
  useEffect(() => (isInFront ? onHardwareBack(() => goBack()) : undefined), [isInFront]);
  useEffect(() => (isInFront ? onEscape(() => leave()) : undefined), [isInFront]);
  return null;
}
