/*
 * Orders anything that has a scheduled_start, through the text comparison of compareInstants.
 */
import type { Booking } from '@/core/api/records';
import { compareInstants } from './compareInstants';

type Scheduled = Pick<Booking, 'scheduled_start'>;

/** Earliest first. */
export const byStart = (a: Scheduled, b: Scheduled): number =>
  compareInstants(a.scheduled_start, b.scheduled_start);
