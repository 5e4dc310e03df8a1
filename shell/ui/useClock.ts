import { useSyncExternalStore } from 'react';

import { MINUTE_MS } from '@/core/domain/instants';
import { appState } from '@/platform/appState';

/** A phone stops the timer in the background, perhaps until the next day. */
const everyMinute = (notify: () => void) => {
  const timer = setInterval(notify, MINUTE_MS);
  const stopWatching = appState.subscribe(notify);
  return () => {
    clearInterval(timer);
    stopWatching();
  };
};

/** What `read` makes of the time. Unlike `useNow`, it draws again only when that has changed. */
export const useClock = <Value extends string | number | boolean>(
  read: (now: number) => Value,
): Value => useSyncExternalStore(everyMinute, () => read(Date.now()));
