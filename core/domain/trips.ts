import { MINUTE_MS, toMs } from '@/core/domain/instants';
import type { BookingStatus, Instant } from '@/core/domain/types';

export const TRIP_STEPS = ['confirmed', 'en_route', 'arrived', 'started', 'completed'] as const;
export type TripStep = (typeof TRIP_STEPS)[number] | 'cancelled';

const moves: Readonly<Record<TripStep, readonly TripStep[]>> = {
  confirmed: ['en_route', 'arrived', 'cancelled'],
  // Back to confirmed: the professional had to turn round.
  en_route: ['arrived', 'confirmed', 'cancelled'],
  arrived: ['started', 'cancelled'],
  started: ['completed'],
  completed: [],
  cancelled: [],
};

export const canMoveTrip = (from: TripStep, to: TripStep): boolean => moves[from].includes(to);

export const tripSharesLocation = (step: TripStep): boolean => step === 'en_route';

export function tripStepOf(trip: {
  booking_status: BookingStatus;
  stage?: string | null;
}): TripStep {
  switch (trip.booking_status) {
    case 'cancelled':
    case 'rejected':
    case 'expired':
      return 'cancelled';
    case 'completed':
    case 'disputed':
      return 'completed';
    case 'in_progress':
      return 'started';
    case 'pending':
    case 'accepted':
    case 'unconfirmed':
      return trip.stage === 'en_route' || trip.stage === 'arrived' ? trip.stage : 'confirmed';
  }
}

export const FIX_DELAYED_MS = MINUTE_MS;
export const FIX_LOST_MS = 3 * MINUTE_MS;

/** How far to trust the last known position, by its age. */
export type FixFreshness = 'none' | 'live' | 'delayed' | 'lost';

export function fixFreshness(
  lastFixAt: Instant | null | undefined,
  now: Instant = Date.now(),
): FixFreshness {
  const age = toMs(now) - toMs(lastFixAt);
  if (Number.isNaN(age)) return 'none';
  if (age <= FIX_DELAYED_MS) return 'live';
  return age <= FIX_LOST_MS ? 'delayed' : 'lost';
}

export interface ArrivalWindow {
  from: Date;
  to: Date;
}

/** When the client can expect the professional; only a live position allows a promise. */
export function arrivalWindow(
  etaSeconds: number | null | undefined,
  computedAt: Instant,
  freshness: FixFreshness,
): ArrivalWindow | null {
  if (typeof etaSeconds !== 'number' || !Number.isFinite(etaSeconds) || etaSeconds < 0) return null;
  if (freshness !== 'live') return null;

  // Whole factors: 0.9 and 1.3 are inexact and could push a whole minute up to the next.
  const soonest = Math.max(1, Math.round((etaSeconds * 9) / 600));
  const latest = Math.max(soonest + 5, Math.ceil((etaSeconds * 13) / 600 + 3));
  const computed = toMs(computedAt);
  return {
    from: new Date(computed + soonest * MINUTE_MS),
    to: new Date(computed + latest * MINUTE_MS),
  };
}
