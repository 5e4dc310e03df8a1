/**
 * Operations of the hosted service alone: the demo has no trips. A refusal's code is the first word
 * of the error's message.
 */
import { supabase } from '@/core/api/backend';
import { made } from '@/core/api/repeats/attempts';
import { sendOnce } from '@/core/api/repeats/sendOnce';
import type { ClientTripState, TripState } from '@/core/api/records';
import { MINUTE_MS } from '@/core/domain/instants';
import type { TimedPosition } from '@/platform/types';

const ROUTE_INTERVAL_MS = 2 * MINUTE_MS;

function service() {
  if (!supabase) throw new Error('SERVICE_UNAVAILABLE');
  return supabase;
}

async function call<Result>(
  procedure: string,
  bookingId: string,
  position?: TimedPosition,
): Promise<Result> {
  const { data, error } = await service().rpc(procedure, {
    p_booking_id: bookingId,
    ...(position && {
      p_latitude: position.latitude,
      p_longitude: position.longitude,
      p_accuracy_m: position.accuracy ?? null,
      p_recorded_at: new Date(position.timestamp).toISOString(),
    }),
  });
  if (error) throw new Error(error.message);
  return data as Result;
}

/** A step whose answer was lost shows in the trip itself. */
function proStep(procedure: string, stage: string) {
  return sendOnce(
    (id: string) => call<TripState | null>(procedure, id),
    (id) =>
      made(async () => {
        const trip = await getTrip(id);
        return trip?.stage === stage ? trip : null;
      }),
  );
}

function clientStep(procedure: string, isDone: (trip: ClientTripState) => boolean) {
  return sendOnce(
    (id: string) => call<ClientTripState>(procedure, id),
    (id) =>
      made(async () => {
        const trip = await getClientTrip(id);
        return isDone(trip) ? trip : null;
      }),
  );
}

/** The professional's way to the client. Some servers answer a step with nothing. */
export const getTrip = (id: string) => call<TripState | null>('get_trip', id);
export const startTrip = proStep('pro_trip_start', 'en_route');
export const arriveTrip = proStep('pro_trip_arrive', 'arrived');
export const stopTrip = proStep('pro_trip_stop', 'stopped');
/** Answers nothing, or false, once the trip takes no more positions. */
export const sendPosition = (id: string, position: TimedPosition) =>
  call<unknown>('pro_trip_position', id, position);

/** The client's way to a salon. */
export const getClientTrip = (id: string) => call<ClientTripState>('get_client_trip', id);
export const startClientTrip = clientStep('client_trip_start', ({ stage }) => stage === 'en_route');
export const arriveClientTrip = clientStep(
  'client_trip_arrive',
  (trip) => trip.arrived_at !== null,
);
export const stopClientTrip = clientStep('client_trip_stop', ({ stage }) => stage !== 'en_route');
export const sendClientPosition = (id: string, position: TimedPosition) =>
  call<unknown>('client_trip_position', id, position);

let routeAskedAt = 0;

/** Has the server compute the way anew, at most every two minutes unless forced. */
export async function refreshRoute(bookingId: string, force = false): Promise<void> {
  const now = Date.now();
  if (!force && now - routeAskedAt < ROUTE_INTERVAL_MS) return;
  // Before the call: one that fails is not to be repeated with every position.
  routeAskedAt = now;
  await service()
    .functions.invoke('trip-route', { body: { booking_id: bookingId } })
    .catch(() => {});
}
