/*
 * Returns what notConfigured builds from three series method names; the frame is not read.
 */
import type { ProSeriesApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

export const demoProSeries = (_frame: DemoFrame): ProSeriesApi =>
  notConfigured<ProSeriesApi>({ respondSeries: true, listMySeries: true, stopSeries: true });
