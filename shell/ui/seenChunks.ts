export interface SeenChunks {
  from: number;
  /** The first one below that is not drawn. */
  to: number;
  /** The room that those not drawn take. */
  above: number;
  below: number;
}

/**
 * Which pieces of a list lie between two heights, measured from the list's top. Those never drawn
 * are taken to be as high as the others; a `count` of 6.5 ends with half a piece.
 */
export function seenChunks(
  heights: ReadonlyMap<number, number>,
  count: number,
  { top, bottom }: { top: number; bottom: number },
): SeenChunks {
  const known = [...heights.values()];
  const usual = known.reduce((sum, height) => sum + height, 0) / (known.length || 1);
  const seen: SeenChunks = { from: 0, to: 0, above: 0, below: 0 };
  let end = 0;
  for (let chunk = 0; chunk < count; chunk += 1) {
    const height = heights.get(chunk) ?? usual * Math.min(1, count - chunk);
    const start = end;
    end += height;
    // The first and the last stay, so that the list is never without a row.
    if (end <= top && chunk < count - 1) {
      seen.from = chunk + 1;
      seen.to = chunk + 1;
      seen.above = end;
    } else if (start < bottom || chunk === seen.from) {
      seen.to = chunk + 1;
    } else {
      seen.below += height;
    }
  }
  return seen;
}
