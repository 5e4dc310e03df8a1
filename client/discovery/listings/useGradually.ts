import { startTransition, useEffect, useState } from 'react';

const FIRST = 12;
const STEP = 12;

/** A long list, piece by piece: drawn at once, it would keep a slow phone from answering. */
export function useGradually<Row>(rows: readonly Row[]): readonly Row[] {
  const [count, setCount] = useState(FIRST);
  const isPartial = count < rows.length;
  useEffect(() => {
    if (!isPartial) return;
    const timer = setTimeout(() => startTransition(() => setCount(count + STEP)));
    return () => clearTimeout(timer);
  }, [isPartial, count]);
  return isPartial ? rows.slice(0, count) : rows;
}
