import type { TripFix, TripState } from '@/core/api/records';
import { distanceM } from '@/core/domain/geometry';
import { toMs } from '@/core/domain/instants';
import {
  arrivalWindow,
  fixFreshness,
  tripSharesLocation,
  tripStepOf,
  type ArrivalWindow,
  type FixFreshness,
  type TripStep,
} from '@/core/domain/trips';
import type { BookingStatus, GeoPoint, Instant } from '@/core/domain/types';

/** What the client sees of the professional's way. */
export interface TripView {
  /** Or a booking that has no confirmed appointment to travel to. */
  step: TripStep | Extract<BookingStatus, 'pending' | 'unconfirmed'>;
  /** The professional shares the position no more, without having arrived. */
  isStopped: boolean;
  /** The latest comes last. */
  fixes: readonly TripFix[];
  destination: GeoPoint | null;
  planned: readonly GeoPoint[];
  routeSeconds: number | null;
  routeComputedAt: Instant;
  professional: string | null;
}

export function tripViewOf(trip: TripState, now: number): TripView {
  const { booking_status: status, route } = trip;
  const step = status === 'pending' || status === 'unconfirmed' ? status : tripStepOf(trip);
  return {
    step,
    isStopped: step === 'confirmed' && trip.stage === 'stopped',
    fixes: trip.positions,
    destination: trip.destination,
    planned: route?.points.map(([longitude, latitude]) => ({ latitude, longitude })) ?? [],
    routeSeconds: route?.duration_s ?? null,
    routeComputedAt: route?.computed_at ?? now,
    professional: trip.professional_name,
  };
}

export interface TripProgress {
  isSharing: boolean;
  lastFix: TripFix | undefined;
  freshness: FixFreshness;
  arrival: ArrivalWindow | null;
  /** In metres, as the crow flies. */
  distanceLeft: number | null;
}

/** How far the professional is now. An old position promises nothing. */
export function tripProgress(view: TripView, now: number): TripProgress {
  const { step, destination } = view;
  const isSharing = step !== 'pending' && step !== 'unconfirmed' && tripSharesLocation(step);
  const lastFix = view.fixes.at(-1);
  const freshness = isSharing ? fixFreshness(lastFix?.recorded_at, now) : 'none';
  return {
    isSharing,
    lastFix,
    freshness,
    arrival: arrivalWindow(view.routeSeconds, toMs(view.routeComputedAt), freshness),
    distanceLeft:
      freshness === 'live' && lastFix && destination ? distanceM(lastFix, destination) : null,
  };
}
