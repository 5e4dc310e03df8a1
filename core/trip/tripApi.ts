/**
 * Operations of the hosted service alone: the demo has no trips. A refusal's code is the first word
 * of the error's message.
 */
import { supabase } from '@/core/api/backend';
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

/** The professional's way to the client. Some servers answer a step with nothing. */
export const getTrip = (id: string) => call<TripState | null>('get_trip', id);
export const startTrip = (id: string) => call<TripState | null>('pro_trip_start', id);
export const arriveTrip = (id: string) => call<TripState | null>('pro_trip_arrive', id);
export const stopTrip = (id: string) => call<TripState | null>('pro_trip_stop', id);
/** Answers nothing, or false, once the trip takes no more positions. */
export const sendPosition = (id: string, position: TimedPosition) =>
  call<unknown>('pro_trip_position', id, position);

/** The client's way to a salon. */
export const getClientTrip = (id: string) => call<ClientTripState>('get_client_trip', id);
export const startClientTrip = (id: string) => call<unknown>('client_trip_start', id);
export const arriveClientTrip = (id: string) => call<ClientTripState>('client_trip_arrive', id);
export const stopClientTrip = (id: string) => call<ClientTripState>('client_trip_stop', id);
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
