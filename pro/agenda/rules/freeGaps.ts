import type { MinuteRange } from './minutes';

const LEAST_GAP = 30;

/** Where the free times of at least half an hour begin, within the opening windows. */
export function freeGaps(
  windows: readonly MinuteRange[],
  busy: readonly MinuteRange[],
  nowMinute: number,
): number[] {
  const from = Math.ceil(nowMinute / LEAST_GAP) * LEAST_GAP;
  const taken = [...busy].sort(([a], [b]) => a - b);

  const starts = windows.flatMap(([opens, closes]) => {
    const found: number[] = [];
    let free = Math.max(opens, from);
    for (const [start, end] of taken) {
      if (end <= free || start >= closes) continue;
      if (start - free >= LEAST_GAP) found.push(free);
      free = Math.max(free, end);
    }
    if (closes - free >= LEAST_GAP) found.push(free);
    return found;
  });
  return [...new Set(starts)].sort((a, b) => a - b);
}
