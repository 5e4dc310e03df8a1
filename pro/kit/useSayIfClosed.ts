import { useCallback, useEffect, useRef } from 'react';

import { useAlert } from './useAlert';

/**
 * For a failure that its screen or sheet shows in place: says it in a dialog, and answers true, when
 * that was closed before the answer came.
 */
export function useSayIfClosed(): (title: string, message?: string) => boolean {
  const alert = useAlert();
  const isClosed = useRef(false);
  const say = useRef(alert);
  useEffect(() => {
    isClosed.current = false;
    say.current = alert;
    return () => {
      isClosed.current = true;
    };
  }, [alert]);
  // The same one for as long as the screen is there, also in another language.
  return useCallback((title, message) => {
    if (isClosed.current) void say.current(title, message);
    return isClosed.current;
  }, []);
}
