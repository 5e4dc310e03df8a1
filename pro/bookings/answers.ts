import { api } from '@/core/api/backend';
import { doneOrFail } from '@/core/api/doneOrFail';
import type { ProBookingView, ProUrgentRequest } from '@/core/api/records';
import { toMs } from '@/core/domain/instants';

type Send = () => Promise<ProBookingView>;

/** A change whose answer was lost must not read as failed: its booking has left the list by then. */
const changeBooking = (
  bookingId: string,
  send: Send,
  isDone: (booking: ProBookingView) => boolean,
): Promise<ProBookingView> =>
  doneOrFail({
    send,
    isDone,
    read: async () => (await api.pro.listBookings()).find(({ id }) => id === bookingId),
  });

/** Moves a booking on to another status. */
export const changeStatus = (
  bookingId: string,
  wanted: ProBookingView['status'],
  send: Send,
): Promise<ProBookingView> => changeBooking(bookingId, send, ({ status }) => status === wanted);

/**
 * Accepts or refuses a request. The backend answers a request whose time is over with the expired
 * booking and without an error, which must not read as accepted.
 */
export const answerRequest = (
  bookingId: string,
  accept: boolean,
  reason?: string,
): Promise<ProBookingView> =>
  changeStatus(bookingId, accept ? 'accepted' : 'rejected', () =>
    api.pro.respond(bookingId, accept, reason),
  );

/**
 * Accepts the time that the client asks for, or keeps the planned one. Once the asked time has
 * passed the backend keeps the planned one whatever the answer, without an error.
 */
export const answerMove = (
  { id, requested_start }: Pick<ProBookingView, 'id' | 'requested_start'>,
  accept: boolean,
): Promise<ProBookingView> =>
  changeBooking(
    id,
    () => api.pro.answerReschedule(id, accept),
    (booking) =>
      accept
        ? toMs(booking.scheduled_start) === toMs(requested_start)
        : !booking.requested_start && toMs(booking.scheduled_start) !== toMs(requested_start),
  );

/**
 * Takes an urgent job. When the answer is lost, an accepted booking of that service which is not
 * among the `known` ones is the job: the client waits for this professional.
 */
export const takeUrgent = (
  { id, service_id }: Pick<ProUrgentRequest, 'id' | 'service_id'>,
  known: readonly Pick<ProBookingView, 'id'>[] | undefined,
): Promise<ProBookingView> =>
  doneOrFail({
    send: () => api.pro.acceptUrgentRequest(id),
    isDone: ({ status }) => status === 'accepted',
    read: async () => {
      if (!known) return null;
      const before = new Set(known.map((booking) => booking.id));
      return (await api.pro.listBookings()).find(
        (booking) => booking.service_id === service_id && !before.has(booking.id),
      );
    },
  });
