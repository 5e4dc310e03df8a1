/**
 * What one booking is made of. Conventions of all records in this folder:
 *
 * - ids are version-4 UUID texts, unless a field is a number: then it is a counter that only grows;
 * - instants are ISO-8601 texts in UTC with milliseconds; days are "YYYY-MM-DD" and clock times
 *   "HH:MM", both in Africa/Casablanca;
 * - `_cents` is integer centimes, `_bps` basis points, `_minutes` and `_ms` what they say;
 * - an optional field joined the table later: a missing one reads as null, a missing counter as 0;
 * - texts that the backend writes itself are French.
 */
import type { SeriesFrequency } from '@/core/domain/series';
import type {
  BookingStatus,
  PricingType,
  ServiceTier,
  SettlementStatus,
} from '@/core/domain/types';
import type { Professional } from './professional';
import type { Dispute } from './reports';

export type LocationMode = 'home' | 'salon';
export type { SeriesFrequency };

export interface Booking {
  id: string;
  /** 8 characters, shown to people. */
  reference: string;
  /** The same on every retry of one request; a customer never has two bookings with the same. */
  client_request_id: string;
  customer_id: string;
  professional_id: string;
  service_id: string;
  /** Zone of the place of service: the client's address, or the salon's. */
  zone_id: string;
  service_name: string;
  category_name: string;
  tier: ServiceTier;
  pricing_type: PricingType;
  unit_label: string | null;
  zone_name: string;
  address_line1: string;
  address_details: string | null;
  customer_first_name: string;
  customer_phone: string | null;
  unit_price_cents: number;
  quantity: number;
  subtotal_cents: number;
  travel_fee_cents: number;
  discount_cents: number;
  /** Subtotal plus travel fee minus discount, plus accepted extras. */
  total_cents: number;
  scheduled_start: string;
  scheduled_end: string;
  duration_minutes: number;
  customer_notes: string | null;
  /** In the bucket `booking-photos`. */
  photo_paths: string[];
  status: BookingStatus;
  /** A pending booking past this instant reads as expired: ask `effectiveStatus`. */
  expires_at: string;
  accepted_at: string | null;
  started_at: string | null;
  /** The first time only. */
  completed_at: string | null;
  cancelled_at: string | null;
  status_reason: string | null;
  created_at: string;
  updated_at: string;
  /** Missing in older rows: at the client's home. */
  location_mode?: LocationMode;
  address_id?: string | null;
  /** The listed subtotal that the client's own price offer replaced. */
  listed_subtotal_cents?: number | null;
  /** Waits for the client's answer. */
  counter_subtotal_cents?: number | null;
  counter_at?: string | null;
  team_member_id?: string | null;
  customer_reconfirmed_at?: string | null;
  reconfirm_requested_at?: string | null;
  /** Another start, proposed by the professional for a pending request. */
  proposed_start?: string | null;
  proposed_at?: string | null;
  /** Another start, asked by the client of an accepted booking. */
  requested_start?: string | null;
  requested_at?: string | null;
  customer_reschedule_count?: number;
  series_id?: string | null;
  /** 1 for the booking that started the series. */
  series_index?: number | null;
  loyalty_mode?: 'free' | 'discount' | null;
  loyalty_discount_cents?: number;
  /** Already in `total_cents`. */
  extras_cents?: number;
  cancelled_by?: string | null;
  address_latitude?: number | null;
  address_longitude?: number | null;
  address_accuracy_m?: number | null;
}

export interface BookingStatusChange {
  id: number;
  booking_id: string;
  from_status: BookingStatus | null;
  /** Equal to `from_status` for an event that changes no status. */
  to_status: BookingStatus;
  actor_role: 'customer' | 'professional' | 'admin' | 'system';
  note: string | null;
  created_at: string;
}

/** Exactly one per booking. */
export interface Payment {
  id: string;
  booking_id: string;
  method: 'cash';
  /** What the client pays the professional. */
  amount_cents: number;
  commission_rate_bps: number;
  commission_cents: number;
  promo_discount_cents: number;
  commission_due_cents: number;
  professional_payout_cents: number;
  status: SettlementStatus;
  cash_declared_at: string | null;
  cash_declared_by: string | null;
  settled_at: string | null;
  settlement_reference: string | null;
  created_at: string;
}

export interface PaymentEvent {
  id: number;
  payment_id: string;
  event_type: 'cash_declared' | 'settled' | 'correction' | 'declaration_reverted';
  old_values: Record<string, unknown> | null;
  new_values: Record<string, unknown> | null;
  note: string | null;
  created_at: string;
}

/** A price supplement proposed during a job. */
export interface BookingExtra {
  id: string;
  booking_id: string;
  professional_id: string;
  description: string;
  labour_cents: number;
  parts_cents: number;
  visit_deduction_cents: number;
  amount_cents: number;
  photo_paths: string[];
  status: 'proposed' | 'accepted' | 'refused' | 'withdrawn' | 'expired';
  created_at: string;
  responded_at: string | null;
}

export interface BookingSeries {
  id: string;
  status: 'pending' | 'active' | 'declined' | 'stopped';
  frequency: SeriesFrequency;
  /** Counts the first booking too; null: no end. */
  occurrences_max: number | null;
  first_start: string;
  origin_booking_id: string;
  professional_id: string;
  stop_reason: string | null;
  created_at: string;
  service_name: string;
  is_customer: boolean;
  booking_ids: string[];
}

export interface Review {
  id: string;
  booking_id: string;
  /** Empty in the hosted backend's public reads. */
  customer_id: string;
  professional_id: string;
  rating: number;
  comment: string;
  author_display: string;
  status: 'published' | 'reported' | 'hidden';
  report_reason: string | null;
  created_at: string;
  pro_reply: string | null;
  pro_reply_at: string | null;
  pro_reply_edited_at: string | null;
  pro_reply_status: 'published' | 'hidden' | null;
}

export interface BookingBundle {
  booking: Booking;
  history: BookingStatusChange[];
  review: Review | null;
  professional: Professional | null;
  /** The latest one. */
  dispute: Dispute | null;
}

/**
 * One row of the client's list. The last three are missing when the server is too old to give
 * them.
 */
export interface BookingCardRow extends Pick<
  Booking,
  | 'id'
  | 'status'
  | 'expires_at'
  | 'scheduled_start'
  | 'service_id'
  | 'service_name'
  | 'category_name'
  | 'location_mode'
  | 'professional_id'
> {
  professional_name?: string | null;
  has_review?: boolean;
  unread?: number;
}

export interface BookingCardPage {
  rows: BookingCardRow[];
  more: boolean;
}

export interface BookingPageRequest {
  active: boolean;
  offset: number;
  limit: number;
}

/** A booking as its professional reads it. */
export interface ProBookingView extends Omit<
  Booking,
  | 'customer_id'
  | 'professional_id'
  | 'zone_id'
  | 'updated_at'
  | 'address_line1'
  | 'address_details'
  | 'customer_phone'
> {
  /** While false, the address, its position and the photos are withheld. */
  contact_visible: boolean;
  address_line1: string | null;
  address_details: string | null;
  customer_phone: null;
  payment: Omit<Payment, 'booking_id' | 'settlement_reference' | 'cash_declared_by'> | null;
  /** The total less the loyalty reward. */
  paid_cents?: number | null;
  loyalty_reward_ready?: boolean;
  loyalty_reward?: string | null;
}
