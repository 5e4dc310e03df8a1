import { useEffect, useRef, useState } from 'react';

import { useAuth } from '@/account/session';
import { callService } from '@/calls/service';

import { ringingAfter, type RingingCall } from './ringingCall';

/** The call that rings for the signed-in user, and how to forget it. */
export function useRingingCall(): [RingingCall | null, (id: string) => void] {
  const userId = useAuth().profile?.id;
  const [call, setCall] = useState<RingingCall | null>(null);
  const current = useRef<RingingCall | null>(null);

  useEffect(() => {
    if (!callService || !userId) return;
    const { watchRings, tell } = callService;
    const show = (next: RingingCall | null) => {
      current.current = next;
      setCall(next);
    };
    const stop = watchRings(userId, (changed, changedAt) => {
      const next = ringingAfter(current.current, changed, changedAt, Date.now());
      // The caller hears that it rings here.
      if (next && next.id === changed.id) void tell(next.id, 'ring');
      show(next);
    });
    return () => {
      stop();
      show(null);
    };
  }, [userId]);

  const forget = (id: string) => {
    if (current.current?.id !== id) return;
    current.current = null;
    setCall(null);
  };
  return [call, forget];
}
