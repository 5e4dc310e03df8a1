import type { ProSeriesApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

// eslint-disable-next-line @typescript-eslint/no-unused-vars
export const demoProSeries = (frame: DemoFrame): ProSeriesApi =>
  notConfigured<ProSeriesApi>({ respondSeries: true, listMySeries: true, stopSeries: true });
