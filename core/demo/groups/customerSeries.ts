import type { CustomerSeriesApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

// eslint-disable-next-line @typescript-eslint/no-unused-vars
export const demoCustomerSeries = (frame: DemoFrame): CustomerSeriesApi =>
  notConfigured<CustomerSeriesApi>({
    requestSeries: true,
    listMySeries: true,
    canRepeat: true,
    stopSeries: true,
  });
