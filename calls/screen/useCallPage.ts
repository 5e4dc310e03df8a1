import { useEffect, useState } from 'react';

import { callService } from '@/calls/service';
import { mediaPermissions } from '@/platform/mediaPermissions';

import { callPageScript } from './callAddress';
import { closeLeftCall, openCall } from './closeLeftCall';
import { webCallSpeaker } from './speaker';

export type CallPagePhase =
  { kind: 'loading' } | { kind: 'mic' } | { kind: 'signin' } | { kind: 'page'; script: string };

/** What the call page needs before it opens, and what to end when it closes. */
export function useCallPage(bookingId: string, toAnswer: string | null): CallPagePhase {
  const [phase, setPhase] = useState<CallPagePhase>({ kind: 'loading' });

  useEffect(() => {
    let isOver = false;
    const atOpening = openCall(callService, bookingId).catch(() => null);

    async function prepare(): Promise<CallPagePhase> {
      const isAllowed = await mediaPermissions.microphone().catch(() => false);
      if (!isAllowed) return { kind: 'mic' };
      // Before the page can place a call of its own, which would count as one that was there.
      await atOpening;
      // Last, so that it has not run out when the page takes it.
      const session = await callService?.session().catch(() => null);
      return session
        ? { kind: 'page', script: callPageScript(session, webCallSpeaker.isThere()) }
        : { kind: 'signin' };
    }
    void prepare().then((next) => {
      if (!isOver) setPhase(next);
    });

    return () => {
      isOver = true;
      setPhase({ kind: 'loading' });
      webCallSpeaker.set(false);
      void closeLeftCall(callService, { bookingId, atOpening, toAnswer });
    };
  }, [bookingId, toAnswer]);

  return phase;
}
