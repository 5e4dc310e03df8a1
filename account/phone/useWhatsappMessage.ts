import { useEffect, useEffectEvent, useState } from 'react';

import { supabase } from '@/core/api/backend';
import { phoneVerifyStatus } from '@/core/domain/phoneVerification';
import { appState } from '@/platform/appState';
import { PHONE_POLL_MS } from './phoneCodes';

/** Waits for the message of a code; true once it is too late for it. */
export function useWhatsappMessage(deadline: number, onArrived: () => void): boolean {
  const [expired, setExpired] = useState<number>();
  const arrived = useEffectEvent(onArrived);

  useEffect(() => {
    let isOver = false;
    let isAsking = false;
    const stop = () => {
      isOver = true;
      clearInterval(timer);
      stopListening();
    };

    const ask = async () => {
      if (isOver || isAsking || !supabase) return;
      isAsking = true;
      const isLate = Date.now() > deadline;
      // Also when it is late: the message may have arrived while the app slept.
      const status = await phoneVerifyStatus(supabase).catch(() => null);
      isAsking = false;
      if (isOver) return;
      if (status?.verified) {
        stop();
        arrived();
      } else if (isLate) {
        stop();
        setExpired(deadline);
      }
    };

    const timer = setInterval(() => void ask(), PHONE_POLL_MS);
    const stopListening = appState.subscribe((activity) => activity === 'active' && void ask());
    return stop;
  }, [deadline]);

  return expired === deadline;
}
