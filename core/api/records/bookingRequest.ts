import type { PricingType, ServiceTier } from '@/core/domain/types';
import type { LocationMode } from './booking';

export interface QuoteRequest {
  offerId: string;
  /** Null for service at the professional's own place. */
  addressId: string | null;
  quantity: number;
  promoCode?: string | null;
}

/** The price of a request before it is sent. */
export interface Quote {
  /** The offer. */
  professional_service_id: string;
  professional_id: string;
  professional_name: string;
  service_id: string;
  service_name: string;
  category_name: string;
  tier: ServiceTier;
  pricing_type: PricingType;
  unit_label: string | null;
  zone_id: string;
  zone_name: string;
  address_line1: string;
  address_details: string | null;
  unit_price_cents: number;
  quantity: number;
  subtotal_cents: number;
  travel_fee_cents: number;
  discount_cents: number;
  total_cents: number;
  duration_minutes: number;
  promo_code: string | null;
  payment_method: 'cash';
  conditions: string;
  location_mode: LocationMode;
}

export interface CreateBookingInput {
  /** Made once per distinct request and sent again on every retry, so that it books once. */
  requestId: string;
  offerId: string;
  /** Null for service at the professional's own place. */
  addressId: string | null;
  /** One of the offer's free slot starts. */
  start: string;
  quantity: number;
  notes?: string;
  photoPaths?: string[];
  promoCode?: string | null;
  /** The client's own price offer: whole dirhams within `priceOfferBounds`. */
  offerSubtotalCents?: number | null;
  teamMemberId?: string | null;
}

export interface UrgentRequest {
  id: string;
  customer_id: string;
  service_id: string;
  address_id: string;
  zone_id: string;
  notes: string | null;
  /** An open request past `expires_at` reads as expired: ask `urgentStatus`. */
  status: 'open' | 'taken' | 'cancelled';
  notified_count: number;
  price_min_cents: number;
  price_max_cents: number;
  travel_fee_cents: number;
  professional_id: string | null;
  booking_id: string | null;
  created_at: string;
  expires_at: string;
  taken_at: string | null;
  /** It stands in place of the one just asked for, which was not sent. Only this device says so. */
  isEarlier?: boolean;
}

/** An open urgent request as a professional who may take it sees it. */
export interface ProUrgentRequest {
  id: string;
  service_id: string;
  service_name: string;
  zone_name: string;
  notes: string | null;
  created_at: string;
  expires_at: string;
  price_cents: number;
  travel_fee_cents: number;
  duration_minutes: number;
  notified_count: number;
}

/** A client waiting for a slot to free up on a day. */
export interface SlotWaitlistEntry {
  id: string;
  customer_id: string;
  /** The offer. */
  professional_service_id: string;
  day: string;
  /** With seconds, such as "09:30:00". */
  from_time: string | null;
  to_time: string | null;
  quantity: number;
  in_salon: boolean;
  created_at: string;
  notified_at: string | null;
}
