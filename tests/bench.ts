export interface Benchmark {
  name: string;
  /** What one run may take; the figure is printed beside it and never fails a build. */
  limitMs: number;
  run: () => void;
}

const WARM_UP_MS = 100;

/** The mean time of one warm run, in milliseconds. */
export function measure({ run }: Benchmark) {
  const warmUp = performance.now();
  let runs = 0;
  do {
    run();
    runs += 1;
  } while (performance.now() - warmUp < WARM_UP_MS);

  runs *= 3;
  // Without a look at the clock in between: it takes longer than formatting a text.
  const start = performance.now();
  for (let i = 0; i < runs; i += 1) run();
  return (performance.now() - start) / runs;
}
