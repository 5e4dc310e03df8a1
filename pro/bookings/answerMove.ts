import { asAsked } from '@/core/api/asAsked';
import { api } from '@/core/api/backend';
import type { ProBookingView } from '@/core/api/records';
import { toMs } from '@/core/domain/instants';

/**
 * Accepts the time that the client asks for, or keeps the planned one. Once the asked time has
 * passed the backend keeps the planned one whatever the answer, without an error.
 */
export async function answerMove(
  { id, requested_start }: Pick<ProBookingView, 'id' | 'requested_start'>,
  accept: boolean,
): Promise<ProBookingView> {
  const booking = await api.pro.answerReschedule(id, accept);
  const isMoved = toMs(booking.scheduled_start) === toMs(requested_start);
  return asAsked(booking, () => isMoved === accept);
}
