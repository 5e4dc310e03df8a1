import { asAsked } from '@/core/api/asAsked';
import { api } from '@/core/api/backend';
import type { ProBookingView, ProUrgentRequest } from '@/core/api/records';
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

/**
 * Takes an urgent job. When the answer is lost, an accepted booking of that service which is not
 * among the `known` ones is the job: the client waits for this professional.
 */
export async function takeUrgent(
  { id, service_id }: Pick<ProUrgentRequest, 'id' | 'service_id'>,
  known: readonly Pick<ProBookingView, 'id'>[] | undefined,
): Promise<ProBookingView> {
  try {
    return await api.pro.acceptUrgentRequest(id);
  } catch (failure) {
    const before = known && new Set(known.map((booking) => booking.id));
    const bookings = before ? await api.pro.listBookings().catch(() => []) : [];
    const job = bookings.find(
      (booking) =>
        booking.service_id === service_id &&
        booking.status === 'accepted' &&
        !before?.has(booking.id),
    );
    if (!job) throw failure;
    return job;
  }
}
