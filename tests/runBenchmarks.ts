import { readdirSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { measure } from './bench';
import type { Benchmark } from './bench';
import { printFigure } from './printFigure';

const SKIPPED = /node_modules|^\.|^dist$|^build$/;

function findBenchFiles(folder: string): string[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    if (SKIPPED.test(entry.name)) return [];
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return findBenchFiles(path);
    return /\.bench\.tsx?$/.test(entry.name) ? [path] : [];
  });
}

it('prints how long the busy functions take', () => {
  for (const file of findBenchFiles(resolve(__dirname, '..'))) {
    const { benchmarks } = require(file) as { benchmarks: Benchmark[] };
    for (const benchmark of benchmarks) {
      const { name, limitMs } = benchmark;
      printFigure({ name, taken: measure(benchmark), limit: limitMs, unit: 'ms' });
    }
  }
}, 600_000);
