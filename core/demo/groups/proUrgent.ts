import type { ProUrgentApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

// eslint-disable-next-line @typescript-eslint/no-unused-vars
export const demoProUrgent = (frame: DemoFrame): ProUrgentApi =>
  notConfigured<ProUrgentApi>({ listUrgentRequests: true, acceptUrgentRequest: true });
