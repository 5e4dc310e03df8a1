/*
 * Turns a priced quote and a customer into a stored booking. The row goes in first, then the
 * opening line of its history, then the payment. Names, prices and address lines are copied from
 * the quote and the profile, so the booking carries its own record of what was agreed. Callers
 * that need another status, such as urgent acceptance, change it afterwards.
 */
import type { Address, Booking, Profile } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { MINUTE_MS } from '@/core/domain/instants';
import type { DemoTables } from '../store/DemoTables';
import { addPayment } from './payments';
import type { PricedQuote } from './quote';
import { iso } from '../store/rows';

export interface NewBooking {
  quote: PricedQuote;
  customer: Profile;
  requestId: string;
  /** In milliseconds. */
  start: number;
  /**
   * The deadline that expireDue compares with the clock while the booking is pending.
   */
  expiresAt: string;
  notes?: string | null;
  photoPaths?: readonly string[];
  /** None at the professional's own place. */
  address?: Address | null;
  teamMemberId?: string | null;
  /** Of the first line of its history. */
  note?: string | null;
  reference?: string;
  createdAt?: string;
}

/** Stores a pending booking with its history and payment. All checks are the caller's. */
export function addBooking(store: DemoTables, input: NewBooking): Booking {
  const { quote, customer, address } = input;
  // The defaults run only for values left out, so a given reference does not draw a new one.
  // createdAt serves the row and its first history line, which keeps the two equal.
  const { reference = store.newReference(), createdAt = iso() } = input;
  // The end follows from the start and the quoted duration: 09:00 with 90 minutes gives 10:30.
  // Notes that are blank after trimming become null, and the photo paths go into a new array, so
  // the caller's list is not shared.
  const booking: Booking = {
    id: uuid(),
    reference,
    client_request_id: input.requestId,
    customer_id: customer.id,
    professional_id: quote.professional_id,
    service_id: quote.service_id,
    zone_id: quote.zone_id,
    service_name: quote.service_name,
    category_name: quote.category_name,
    tier: quote.tier,
    pricing_type: quote.pricing_type,
    unit_label: quote.unit_label,
    zone_name: quote.zone_name,
    address_line1: quote.address_line1,
    address_details: quote.address_details,
    customer_first_name: customer.first_name,
    customer_phone: customer.phone,
    unit_price_cents: quote.unit_price_cents,
    quantity: quote.quantity,
    subtotal_cents: quote.subtotal_cents,
    travel_fee_cents: quote.travel_fee_cents,
    discount_cents: quote.discount_cents,
    total_cents: quote.total_cents,
    scheduled_start: iso(input.start),
    scheduled_end: iso(input.start + quote.duration_minutes * MINUTE_MS),
    duration_minutes: quote.duration_minutes,
    customer_notes: input.notes?.trim() || null,
    photo_paths: [...(input.photoPaths ?? [])],
    status: 'pending',
    expires_at: input.expiresAt,
    accepted_at: null,
    started_at: null,
    completed_at: null,
    cancelled_at: null,
    status_reason: null,
    created_at: createdAt,
    updated_at: createdAt,
    location_mode: quote.location_mode,
    address_id: address?.id ?? null,
    listed_subtotal_cents: null,
    counter_subtotal_cents: null,
    counter_at: null,
    team_member_id: input.teamMemberId ?? null,
    address_latitude: address?.latitude ?? null,
    address_longitude: address?.longitude ?? null,
    address_accuracy_m: address?.accuracy_m ?? null,
  };
  store.bookings.push(booking);
  // Null stands for the missing earlier status, and the line is entered in the customer's name.
  store.addHistory(booking, null, 'customer', input.note, createdAt);
  addPayment(store, booking, quote);
  // This is the stored object itself, not a copy: changing it changes the store. proView makes the
  // copy that a professional receives.
  return booking;
}
