/*
 * Returns what notConfigured builds from three urgent request method names, without reading the
 * frame or storing a request.
 */
import type { CustomerUrgentApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

export const demoCustomerUrgent = (_frame: DemoFrame): CustomerUrgentApi =>
  notConfigured<CustomerUrgentApi>({
    createUrgentRequest: true,
    getUrgentRequest: true,
    cancelUrgentRequest: true,
  });
