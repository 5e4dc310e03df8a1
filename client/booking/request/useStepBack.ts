import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onHardwareBack } from '@/platform/onHardwareBack';
import { pageSteps } from '@/platform/pageSteps';

/** From the second step, a phone's back button and a browser's back arrow lead to the first. */
export function useStepBack(step: 1 | 2, showFirstStep: () => void): void {
  const goBack = useEffectEvent(showFirstStep);
  // A sign-in, a call or a message may have opened above: going back is theirs then.
  const isInFront = useIsFocused();

  useEffect(() => {
    if (isInFront) return pageSteps.onBack(() => goBack());
  }, [isInFront]);
  useEffect(() => {
    if (!isInFront) return;
    void pageSteps.keep(step - 1);
    if (step === 1) return;
    return onHardwareBack(() => {
      goBack();
      return true;
    });
  }, [step, isInFront]);
}
