/*
 * Returns what notConfigured builds from the names of the four series methods; the frame is not
 * read.
 */
import type { CustomerSeriesApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

export const demoCustomerSeries = (_frame: DemoFrame): CustomerSeriesApi =>
  notConfigured<CustomerSeriesApi>({
    requestSeries: true,
    listMySeries: true,
    canRepeat: true,
    stopSeries: true,
  });
