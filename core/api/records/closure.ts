import type { BookingStatus, GeoPoint } from '@/core/domain/types';

/** What a party may still say once a booking should have happened. */
export interface BookingClosure {
  can_answer: boolean;
  can_checkin: boolean;
  my_answer: boolean | null;
  presence_confirmed_at: string | null;
  presence_source: string | null;
  closed_how: string | null;
  disputed: boolean;
  team: unknown;
}

/** The screens tell the first four apart. */
export type CheckinOutcome =
  'confirmed' | 'too_far' | 'imprecise' | 'outside_window' | (string & {});

export interface TripFix extends GeoPoint {
  accuracy_m: number | null;
  recorded_at: string;
}

/** The client's own way to a salon booking. */
export interface ClientTripState {
  booking_id: string;
  role: string;
  can_start: boolean;
  /** "en_route" while the client is on the way. */
  stage: string | null;
  started_at: string | null;
  arrived_at: string | null;
  destination: GeoPoint | null;
  last: TripFix | null;
}

/** Along roads, as the server last computed it. */
export interface PlannedRoute {
  /** Longitude first. */
  points: [longitude: number, latitude: number][];
  duration_s: number;
  distance_m: number;
  computed_at: string;
}

/** The professional's way to the client's address. */
export interface TripState {
  /** The reader's own: "professional" for the one who travels. */
  role: string;
  /** "en_route", "arrived" or "stopped"; anything else means not begun. */
  stage: string | null;
  booking_status: BookingStatus;
  /** In French. */
  service_name: string;
  scheduled_start: string;
  professional_name: string;
  /** The latest comes last. */
  positions: TripFix[];
  destination: GeoPoint | null;
  route: PlannedRoute | null;
}
