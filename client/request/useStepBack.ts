import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onHardwareBack } from '@/platform/onHardwareBack';
import { pageSteps } from '@/platform/pageSteps';

/** From the second step, a phone's back button and a browser's back arrow lead to the first. */
export function useStepBack(step: 1 | 2, showFirstStep: () => void): void {
  const goBack = useEffectEvent(showFirstStep);
  const isInFront = useIsFocused();

  useEffect(() => pageSteps.onBack(() => goBack()), []);
  useEffect(() => void pageSteps.keep(step - 1), [step]);
  useEffect(() => {
    // A call or a message may have opened above: the button is theirs then.
    if (step === 1 || !isInFront) return;
    return onHardwareBack(() => {
      goBack();
      return true;
    });
  }, [step, isInFront]);
}
