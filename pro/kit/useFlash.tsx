import { useCallback, useEffect, useMemo, useState, type ReactNode } from 'react';

import { Notice } from '@/shell/ui';

interface Message {
  text: string;
  tone: 'success' | 'danger';
}

export interface Flash {
  /** For the place where the screen shows its notices. */
  view: ReactNode;
  ok: (text: string) => void;
  fail: (text: string) => void;
}

const SHOWN_MS = { success: 4000, danger: 8000 };
const ICONS = { success: 'checkmark-circle-outline', danger: 'alert-circle-outline' } as const;

/** One notice at a time, which goes away by itself. */
export function useFlash(): Flash {
  const [message, setMessage] = useState<Message | null>(null);

  useEffect(() => {
    if (!message) return;
    const timer = setTimeout(() => setMessage(null), SHOWN_MS[message.tone]);
    return () => clearTimeout(timer);
  }, [message]);

  // A new object each time, so that the same text again begins anew.
  const ok = useCallback((text: string) => setMessage({ text, tone: 'success' }), []);
  const fail = useCallback((text: string) => setMessage({ text, tone: 'danger' }), []);

  return useMemo(
    () => ({
      view: message && <Notice announce {...message} icon={ICONS[message.tone]} />,
      ok,
      fail,
    }),
    [message, ok, fail],
  );
}
