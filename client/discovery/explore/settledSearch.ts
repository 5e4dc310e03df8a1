import { useEffect, useState } from 'react';

const SEARCH_DELAY_MS = 300;

/** Follows a value once it has rested for the delay. */
export function useSettledValue<Value>(value: Value, delayMs: number = SEARCH_DELAY_MS): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), delayMs);
    return () => clearTimeout(timer);
  }, [value, delayMs]);
  return settled;
}

/** Shorter texts would find half the catalogue. */
export const SEARCH_MIN_LENGTH = 2;

/** What to ask the backend for; empty asks nothing. It empties at once, but waits for new words. */
export function serverSearchTerm(typed: string, settled: string): string {
  if (typed.trim().length < SEARCH_MIN_LENGTH) return '';
  const term = settled.trim();
  return term.length < SEARCH_MIN_LENGTH ? '' : term;
}
