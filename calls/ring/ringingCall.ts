import type { BookingCall } from '@/core/api/records';
import { CALL_RING_TIMEOUT_MS } from '@/core/domain/incomingCall';
import { toMs } from '@/core/domain/instants';

export interface RingingCall {
  id: string;
  bookingId: string;
  /** By this phone's clock. */
  endsAt: number;
}

/**
 * The call that rings after a change of any of the user's calls. The service's time of the change
 * tells how long it has rung: a phone's clock may be minutes off.
 */
export function ringingAfter(
  current: RingingCall | null,
  { id, booking_id, status, created_at }: Partial<BookingCall>,
  changedAt: string,
  now: number,
): RingingCall | null {
  const left = CALL_RING_TIMEOUT_MS - (toMs(changedAt) - toMs(created_at ?? ''));
  if (id && booking_id && status === 'ringing' && left > 0) {
    return { id, bookingId: booking_id, endsAt: now + Math.min(left, CALL_RING_TIMEOUT_MS) };
  }
  return id === current?.id ? null : current;
}
