export interface Figure {
  name: string;
  taken: number;
  /** What it may be; a figure above is marked, and never fails a build. */
  limit: number;
  unit: 'ms' | 'KiB';
}

export function printFigure({ name, taken, limit, unit }: Figure) {
  const mark = taken <= limit ? ' ' : '!';
  // Some functions take a thousandth of a millisecond.
  const amount = taken.toFixed(taken < 100 ? 4 : 0).padStart(10);
  process.stdout.write(`${mark} ${amount} ${unit}  of ${limit} ${unit}  ${name}\n`);
}
