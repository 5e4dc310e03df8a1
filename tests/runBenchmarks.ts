import { readdirSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { measure } from './bench';
import type { Benchmark } from './bench';

const SKIPPED = /node_modules|^\.|^dist$|^build$/;

function findBenchFiles(folder: string): string[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    if (SKIPPED.test(entry.name)) return [];
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return findBenchFiles(path);
    return /\.bench\.tsx?$/.test(entry.name) ? [path] : [];
  });
}

it('prints the figures', () => {
  const lines = findBenchFiles(resolve(__dirname, '..')).flatMap((file) => {
    const { benchmarks } = require(file) as { benchmarks: Benchmark[] };
    return benchmarks.map((benchmark) => {
      const taken = measure(benchmark);
      const mark = taken <= benchmark.limitMs ? ' ' : '!';
      return `${mark} ${taken.toFixed(4).padStart(10)} ms  of ${benchmark.limitMs} ms  ${benchmark.name}`;
    });
  });
  process.stdout.write(`${lines.join('\n')}\n`);
}, 600_000);
