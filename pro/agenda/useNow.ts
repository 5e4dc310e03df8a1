import { useEffect, useState } from 'react';

import { MINUTE_MS } from '@/core/domain/instants';

/** The time, renewed each minute: for times left, and for what begins or expires by itself. */
export function useNow(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), MINUTE_MS);
    return () => clearInterval(timer);
  }, []);
  return now;
}
