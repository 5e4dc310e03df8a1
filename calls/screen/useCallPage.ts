import { useEffect, useRef, useState } from 'react';

import { callService } from '@/calls/service';
import { mediaPermissions } from '@/platform/mediaPermissions';

import { callPageScript } from './callAddress';
import { closeLeftCall, openCall } from './closeLeftCall';
import { webCallSpeaker } from './speaker';

export type CallPagePhase =
  { kind: 'loading' } | { kind: 'mic' } | { kind: 'signin' } | { kind: 'page'; script: string };

/** What the call page needs before it opens, and what to end when it closes. */
export function useCallPage(bookingId: string, toAnswer: string | null) {
  const [phase, setPhase] = useState<CallPagePhase>({ kind: 'loading' });
  const load = useRef<'start' | 'failure' | 'loaded' | null>(null);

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
      // Without the page a call may only be under way on another device. While it loads it may have
      // placed one already.
      if (load.current === 'loaded' || (load.current === 'start' && !toAnswer)) {
        void closeLeftCall(callService, { bookingId, atOpening, toAnswer });
      }
      load.current = null;
    };
  }, [bookingId, toAnswer]);

  /** Of the page's loading; a failure has an end too. */
  const followLoad = (event: 'start' | 'failure' | 'end') => {
    // It may have placed or answered a call since, whatever becomes of it.
    if (load.current === 'loaded') return;
    if (event !== 'end') load.current = event;
    else if (load.current === 'start') load.current = 'loaded';
  };
  return { phase, followLoad };
}
