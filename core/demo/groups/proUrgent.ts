/*
 * Returns what notConfigured builds from two urgent request method names; the frame is not read.
 */
import type { ProUrgentApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

export const demoProUrgent = (_frame: DemoFrame): ProUrgentApi =>
  notConfigured<ProUrgentApi>({ listUrgentRequests: true, acceptUrgentRequest: true });
