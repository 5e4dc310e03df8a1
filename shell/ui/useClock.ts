import { useSyncExternalStore } from 'react';

import { MINUTE_MS } from '@/core/domain/instants';

const everyMinute = (notify: () => void) => {
  const timer = setInterval(notify, MINUTE_MS);
  return () => clearInterval(timer);
};

/** What `read` makes of the time. Unlike `useNow`, it draws again only when that has changed. */
export const useClock = <Value extends string | number | boolean>(
  read: (now: number) => Value,
): Value => useSyncExternalStore(everyMinute, () => read(Date.now()));
