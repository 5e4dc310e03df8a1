import { QUARTER_HOUR_MS } from '@/core/domain/instants';

const MOST_KEPT = 10_000;

/**
 * Remembers how far a wall clock is ahead of UTC. Asking the platform is slow on phones, and a
 * zone's offset changes only on a quarter of an hour, so one answer serves the whole quarter.
 */
export function rememberOffsets(read: (ms: number) => number): (ms: number) => number {
  const known = new Map<number, number>();
  return (ms) => {
    const quarter = Math.floor(ms / QUARTER_HOUR_MS) * QUARTER_HOUR_MS;
    let offset = known.get(quarter);
    if (offset === undefined) {
      offset = read(quarter);
      if (known.size >= MOST_KEPT) known.clear();
      known.set(quarter, offset);
    }
    return offset;
  };
}
