import { useEffect, useState } from 'react';

/** Then the screen opens without what is still missing. */
const LONGEST_WAIT_MS = 5000;

/**
 * True once each of these readings has been answered or has failed, and ever after. A screen built
 * of several waits for it: a card that comes late would push away what somebody is about to press.
 */
export function useAnswered(...reads: readonly { isLoading: boolean }[]): boolean {
  const [isOpen, setIsOpen] = useState(false);
  const hasAll = reads.every(({ isLoading }) => !isLoading);
  if (hasAll && !isOpen) setIsOpen(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsOpen(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isOpen || hasAll;
}
