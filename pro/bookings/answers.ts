import { api } from '@/core/api/backend';
import type { ProBookingView } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { toMs } from '@/core/domain/instants';

/**
 * Accepts or refuses a request. The backend answers a request whose time is over with the expired
 * booking and without an error, which must not read as accepted.
 */
export async function answerRequest(
  bookingId: string,
  accept: boolean,
  reason?: string,
): Promise<ProBookingView> {
  const booking = await api.pro.respond(bookingId, accept, reason);
  if (booking.status !== (accept ? 'accepted' : 'rejected'))
    throw new ApiError('INVALID_TRANSITION');
  return booking;
}

/**
 * Accepts the time that the client asks for, or keeps the planned one. Once the asked time has
 * passed the backend keeps the planned one whatever the answer, without an error.
 */
export async function answerMove(
  { id, requested_start }: Pick<ProBookingView, 'id' | 'requested_start'>,
  accept: boolean,
): Promise<ProBookingView> {
  const booking = await api.pro.answerReschedule(id, accept);
  if (accept && toMs(booking.scheduled_start) !== toMs(requested_start)) {
    throw new ApiError('INVALID_TRANSITION');
  }
  return booking;
}
