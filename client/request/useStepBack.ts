import { useEffect, useEffectEvent } from 'react';

import { onHardwareBack } from '@/platform/onHardwareBack';
import { pageSteps } from '@/platform/pageSteps';

/** From the second step, a phone's back button and a browser's back arrow lead to the first. */
export function useStepBack(step: 1 | 2, showFirstStep: () => void): void {
  const goBack = useEffectEvent(showFirstStep);

  useEffect(() => pageSteps.onBack(() => goBack()), []);
  useEffect(() => {
    void pageSteps.keep(step - 1);
    if (step === 1) return;
    return onHardwareBack(() => {
      goBack();
      return true;
    });
  }, [step]);
}
