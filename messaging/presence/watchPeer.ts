import type { RealtimeChannel, SupabaseClient } from '@supabase/supabase-js';

import { api } from '@/core/api/backend';
import { MINUTE_MS } from '@/core/domain/instants';
import { appState } from '@/platform/appState';

export interface PeerState {
  typing: boolean;
  online: boolean;
  /** When the other person was last seen; null while nobody knows. */
  seenAt: string | null;
}

export interface PeerWatch {
  notifyTyping: () => void;
  stop: () => void;
}

const TYPING_SHOWN_MS = 5000;
const TYPING_SENT_MS = 2500;
const FIRST_RETRY_MS = 2000;
const MAX_RETRIES = 5;

/**
 * Until the service has confirmed that a channel is left, the library hands out that same one
 * again, which then never joins: who reopens a chat at once waits here.
 */
let left: Promise<unknown> = Promise.resolve();

/** Follows the other person of a chat over its live channel, and shows `me` there. */
export function watchPeer(
  client: SupabaseClient,
  bookingId: string,
  me: string,
  tell: (change: Partial<PeerState>) => void,
): PeerWatch {
  let isLive = true;
  let channel: RealtimeChannel | null = null;
  let retryTimer: ReturnType<typeof setTimeout> | undefined;
  let typingTimer: ReturnType<typeof setTimeout> | undefined;
  let lastSignal = -Infinity;

  const isInFront = () => appState.current() === 'active';

  const readSeen = () =>
    void api.messages.peerSeen(bookingId).then(
      (seenAt) => isLive && tell({ seenAt }),
      // The time known so far stays.
      () => {},
    );
  const markAndRead = () => {
    if (isInFront()) api.messages.touch().catch(() => {});
    readSeen();
  };

  const showTyping = (from: unknown) => {
    if (!isLive || from === me) return;
    tell({ typing: true });
    clearTimeout(typingTimer);
    typingTimer = setTimeout(() => tell({ typing: false }), TYPING_SHOWN_MS);
  };
  const readPresence = (from: RealtimeChannel) => {
    if (from !== channel) return;
    const online = Object.keys(from.presenceState()).some((key) => key !== me);
    tell(online ? { online } : { online, typing: false });
    if (!online) readSeen();
  };

  const track = () => void channel?.track({ at: Date.now() }).catch(() => {});
  const leave = () => {
    if (channel) left = client.removeChannel(channel).catch(() => {});
    channel = null;
  };

  async function join(retries: number) {
    await left;
    // Without the account's token the service refuses a private channel.
    await client.realtime.setAuth().catch(() => {});
    if (!isLive) return;

    const joined = client.channel(`chat:${bookingId}`, {
      config: { private: true, presence: { key: me } },
    });
    channel = joined;
    joined
      .on('broadcast', { event: 'typing' }, ({ payload }) =>
        showTyping((payload as { u?: unknown } | undefined)?.u),
      )
      .on('presence', { event: 'sync' }, () => readPresence(joined))
      .subscribe((status) => {
        if (!isLive || joined !== channel) return;
        if (status === 'SUBSCRIBED') {
          if (isInFront()) track();
          return;
        }
        // Who was there may have left since: only a channel that works can tell.
        tell({ online: false, typing: false });
        if (status === 'CLOSED' || retries === MAX_RETRIES) return;
        leave();
        retryTimer = setTimeout(() => void join(retries + 1), FIRST_RETRY_MS * 2 ** retries);
      });
  }

  markAndRead();
  const minuteTimer = setInterval(markAndRead, MINUTE_MS);
  const stopListening = appState.subscribe((activity) => {
    if (activity === 'active') {
      markAndRead();
      track();
    } else {
      void channel?.untrack().catch(() => {});
    }
  });
  void join(0);

  return {
    notifyTyping: () => {
      if (!channel || Date.now() - lastSignal < TYPING_SENT_MS) return;
      lastSignal = Date.now();
      void channel.send({ type: 'broadcast', event: 'typing', payload: { u: me } }).catch(() => {});
    },
    stop: () => {
      isLive = false;
      clearTimeout(retryTimer);
      clearTimeout(typingTimer);
      clearInterval(minuteTimer);
      stopListening();
      leave();
    },
  };
}
