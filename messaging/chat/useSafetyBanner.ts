import { useEffect, useState } from 'react';

import { DAY_MS } from '@/core/domain/instants';
import { plainStorage } from '@/platform/plainStorage';

export type ChatSafetyState = 'open' | 'closed' | 'forced';

/** Whether the reminder that contact details are not passed on shows; the same in all chats. */
export function useSafetyBanner(userId: string | undefined) {
  const key = `kavo.chatSafety.${userId ?? 'guest'}`;
  const [state, setState] = useState<ChatSafetyState>('open');

  useEffect(() => {
    let isCurrent = true;
    plainStorage.getItem(key).then(
      (stored) => {
        if (isCurrent) setState(safetyState(stored, Date.now()));
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [key]);

  const keep = (next: ChatSafetyState, stored: string) => {
    setState(next);
    plainStorage.setItem(key, stored).catch(() => {});
  };
  return {
    state,
    close: () => keep('closed', 'closed'),
    /** For a day, and then once more to be closed. */
    force: () => keep('forced', String(Date.now() + DAY_MS)),
  };
}

export function safetyState(stored: string | null, now: number): ChatSafetyState {
  if (stored === 'closed') return 'closed';
  return stored && Number(stored) > now ? 'forced' : 'open';
}
