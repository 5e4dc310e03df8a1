import { startTransition, useEffect, useState } from 'react';

/** Long pieces, one after the other: drawn at once, they would keep a slow phone from answering. */
export function useGradually<Piece>(pieces: readonly Piece[]): readonly Piece[] {
  const [count, setCount] = useState(1);
  const isPartial = count < pieces.length;
  useEffect(() => {
    if (!isPartial) return;
    const timer = setTimeout(() => startTransition(() => setCount(count + 1)));
    return () => clearTimeout(timer);
  }, [isPartial, count]);
  return isPartial ? pieces.slice(0, count) : pieces;
}
