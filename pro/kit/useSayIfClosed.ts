import { useCallback, useEffect, useRef } from 'react';

import { useAlert } from './useAlert';

/**
 * For a failure that its screen or sheet shows in place: says it in a dialog, and answers true, when
 * that was closed before the answer came.
 */
export function useSayIfClosed(): (title: string, message?: string) => boolean {
  const alert = useAlert();
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
    };
  }, []);
  return useCallback(
    (title, message) => {
      if (isClosed.current) void alert(title, message);
      return isClosed.current;
    },
    [alert],
  );
}
