export interface Benchmark {
  name: string;
  /** What one run may take; the figure is printed beside it and never fails a build. */
  limitMs: number;
  run: () => void;
}

const WARM_UP_MS = 100;
const MEASURED_MS = 300;

function runFor(benchmark: Benchmark, duration: number) {
  const start = performance.now();
  let runs = 0;
  while (performance.now() - start < duration) {
    benchmark.run();
    runs += 1;
  }
  return (performance.now() - start) / runs;
}

/** The mean time of one warm run, in milliseconds. */
export function measure(benchmark: Benchmark) {
  runFor(benchmark, WARM_UP_MS);
  return runFor(benchmark, MEASURED_MS);
}
