import type { CustomerUrgentApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

// eslint-disable-next-line @typescript-eslint/no-unused-vars
export const demoCustomerUrgent = (frame: DemoFrame): CustomerUrgentApi =>
  notConfigured<CustomerUrgentApi>({
    createUrgentRequest: true,
    getUrgentRequest: true,
    cancelUrgentRequest: true,
  });
