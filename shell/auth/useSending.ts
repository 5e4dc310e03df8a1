import { useRef, useState } from 'react';

import { useErrorMessage } from '@/shell/ui';

export interface Sending {
  loading: boolean;
  /** What went wrong the last time, as a sentence. */
  failure: string | undefined;
  setFailure: (text: string | undefined) => void;
  /** Does nothing while an earlier task runs. */
  send: (task: () => Promise<void>) => Promise<void>;
}

/** Runs what a form sends, once at a time: the keyboard's submit key knows no disabled button. */
export function useSending(): Sending {
  const errorMessage = useErrorMessage();
  const [loading, setLoading] = useState(false);
  const [failure, setFailure] = useState<string>();
  const isSending = useRef(false);

  const send = async (task: () => Promise<void>) => {
    if (isSending.current) return;
    isSending.current = true;
    setFailure(undefined);
    setLoading(true);
    try {
      await task();
    } catch (error) {
      setFailure(errorMessage(error));
    } finally {
      isSending.current = false;
      setLoading(false);
    }
  };

  return { loading, failure, setFailure, send };
}
