/*
 * Plays a professional's trip to a booking: the start, arrive and stop procedures set a stage, and
 * get_trip reports it with positions, destination and route. Stages are kept per booking, but the
 * positions form one list for the whole object, filled by move.
 */
import type { PlannedRoute, TripFix } from '@/core/api/records';
import type { DemoStore } from '@/core/demo/DemoStore';
import type { GeoPoint } from '@/core/domain/types';

import type { Procedure } from './procedures';

interface OfBooking {
  p_booking_id: string;
}

const way: [longitude: number, latitude: number][] = [
  [-7.996, 31.6295],
  [-8.0062, 31.6333],
  [-8.0125, 31.6365],
];
/**
 * The route's last point doubles as the destination.
 */
const [longitude, latitude] = way.at(-1) ?? [0, 0];

/** Professionals on their way, as the service knows them. The demo has no trips. */
export function tripsOf(store: DemoStore) {
  const stages = new Map<string, string>();
  let positions: TripFix[] = [];

  const read: Procedure = async ({ p_booking_id: id }: OfBooking, _api, userId) => {
    const booking = store.booking(id);
    if (!booking) throw new Error('BOOKING_NOT_FOUND');
    const stage = stages.get(id) ?? null;
    const route: PlannedRoute = {
      points: way,
      duration_s: 600,
      distance_m: 1900,
      computed_at: new Date().toISOString(),
    };
    return {
      role: userId === booking.professional_id ? 'professional' : 'customer',
      stage,
      booking_status: booking.status,
      service_name: booking.service_name,
      scheduled_start: booking.scheduled_start,
      professional_name: store.professional(booking.professional_id)?.display_name,
      positions,
      destination: { latitude, longitude },
      route: stage === 'en_route' ? route : null,
    };
  };
  const enter =
    (stage: string): Procedure =>
    (given: OfBooking, ...rest) => {
      // The stage is set and the positions are emptied before reading, so the reply already shows
      // the new stage with no earlier points.
      stages.set(given.p_booking_id, stage);
      positions = [];
      return read(given as never, ...rest);
    };

  return {
    procedures: {
      get_trip: read,
      pro_trip_start: enter('en_route'),
      pro_trip_arrive: enter('arrived'),
      pro_trip_stop: enter('stopped'),
    },
    /** What the professional's phone would send: a browser shares no position. */
    move: (point: GeoPoint) => {
      positions.push({ ...point, accuracy_m: 12, recorded_at: new Date().toISOString() });
    },
  };
}
