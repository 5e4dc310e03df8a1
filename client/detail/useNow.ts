import { useEffect, useState } from 'react';

/** The time, for what changes on screen by itself: a deadline that passes, a start that comes near. */
export function useNow(everyMs: number): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), everyMs);
    return () => clearInterval(timer);
  }, [everyMs]);
  return now;
}
