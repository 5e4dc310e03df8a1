import { useEffect, useRef } from 'react';

/** By then a finger that was on its way has landed, and the eye has found what is new. */
export const LANDING_MS = 1000;

/**
 * For a press that can't be undone, on a button that may appear where another was just pressed:
 * what comes within its first second was meant for that other one, and is not answered. A button
 * that was there before and moves counts again from each change of `place`.
 */
export function useUnhurried(press: () => void, place?: unknown): () => void {
  const shownAt = useRef(Infinity);
  useEffect(() => {
    shownAt.current = performance.now();
  }, [place]);
  return () => {
    if (performance.now() - shownAt.current >= LANDING_MS) press();
  };
}
