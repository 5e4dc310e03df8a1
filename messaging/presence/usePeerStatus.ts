import { useCallback, useEffect, useRef, useState } from 'react';

import { supabase } from '@/core/api/backend';

import { watchPeer, type PeerState, type PeerWatch } from './watchPeer';

export interface PeerStatus extends PeerState {
  /** To call at each change of the text; sends a signal now and then. */
  notifyTyping: () => void;
}

const UNKNOWN: PeerState = { typing: false, online: false, seenAt: null };

/** Whether the other person of a booking's chat is there, and writing. The demo knows neither. */
export function usePeerStatus(
  bookingId: string,
  presenceKey: string | null | undefined,
  enabled: boolean,
): PeerStatus {
  const [peer, setPeer] = useState(UNKNOWN);
  const watch = useRef<PeerWatch | null>(null);

  useEffect(() => {
    if (!enabled || !presenceKey || !supabase) return;
    const started = watchPeer(supabase, bookingId, presenceKey, (change) =>
      setPeer((known) => ({ ...known, ...change })),
    );
    watch.current = started;
    return () => {
      watch.current = null;
      started.stop();
      // Nobody looks any more, so nothing of this may stand when the chat opens again.
      setPeer((known) => ({ ...UNKNOWN, seenAt: known.seenAt }));
    };
  }, [bookingId, presenceKey, enabled]);

  const notifyTyping = useCallback(() => watch.current?.notifyTyping(), []);
  return { ...peer, notifyTyping };
}
