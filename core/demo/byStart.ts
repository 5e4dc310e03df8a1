import type { Booking } from '@/core/api/records';

type Scheduled = Pick<Booking, 'scheduled_start'>;

/** Earliest first. Stored instants are all written alike, and texts compare faster than they parse. */
export const byStart = (a: Scheduled, b: Scheduled): number =>
  a.scheduled_start < b.scheduled_start ? -1 : a.scheduled_start > b.scheduled_start ? 1 : 0;
