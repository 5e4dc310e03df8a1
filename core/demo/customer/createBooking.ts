/*
 * Turns a client's input into a stored booking. The checks run from the notes and the limits on
 * requests to the price, the offer and the start, and each failure leaves by throwing. The quote
 * made on the way feeds all later steps, so that price, duration and professional come from one
 * source. Only then are the booking, its redeemed promotion and the professional's notification
 * written, and the client receives the booking through clone.
 */
import type { Booking, CreateBookingInput } from '@/core/api/records';
import { earliestLeadHours } from '@/core/domain/bookingRules';
import { effectiveStatus } from '@/core/domain/bookingStatus';
import { contactFieldProblem } from '@/core/domain/contacts/contactGuard';
import { HOUR_MS, MINUTE_MS, toMs } from '@/core/domain/instants';
import { priceOfferBounds } from '@/core/domain/pricing';
import { MAX_BOOKING_PHOTOS } from '@/core/domain/uploads';
import { localDay } from '@/core/domain/zonedTime';
import { addBooking } from '../rules/addBooking';
import type { DemoStore } from '../DemoStore';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { memberChoosable, slots } from '../rules/freeSlots';
import { dirhams, requestBody } from '../rules/frenchTexts';
import { reprice } from '../rules/payments';
import { quote, type PricedQuote } from '../rules/quote';
import { clone } from '../store/rows';

export const MAX_NOTES_LENGTH = 1000;
/**
 * Counted in characters after trimming, and asked for technical visits only.
 */
const MIN_VISIT_DESCRIPTION = 10;

/** Sends a client's request. Nothing is written before the last check has passed. */
export function createBooking({ store, role }: DemoFrame, input: CreateBookingInput): Booking {
  const customer = role('customer');
  const own = store.bookingsOfCustomer(customer.id);
  // First of all: a request sent again after a lost answer must find its booking, whatever has
  // changed since.
  const sentBefore = own.find((row) => row.client_request_id === input.requestId);
  // Leaving here also keeps a repeated request from being refused by the limits that its own first
  // sending helped to fill.
  if (sentBefore) return clone(sentBefore);

  const { notes = '', photoPaths = [], teamMemberId = null } = input;
  if (givesContact(notes.trim())) fail('CONTACT_BLOCKED', 'customer_notes');
  requireRoomForMore(store, own);
  if (notes.length > MAX_NOTES_LENGTH) fail('NOTES_TOO_LONG');
  if (photoPaths.length > MAX_BOOKING_PHOTOS) fail('TOO_MANY_PHOTOS');

  // The steps below need what the quote has found out: the professional, the service, the subtotal
  // and the duration.
  const priced = quote(store, customer.id, input);
  if (store.isBlocked(customer.id, priced.professional_id)) fail('USER_BLOCKED');
  const isVisit =
    store.services.find((row) => row.id === priced.service_id)?.is_technical_visit === true;
  if (isVisit && notes.trim().length < MIN_VISIT_DESCRIPTION) fail('DESCRIPTION_REQUIRED');
  const offered = priceOffer(store, priced, isVisit, input.offerSubtotalCents);
  const start = freeStart(store, priced, input.start, teamMemberId);

  const booking = addBooking(store, {
    quote: priced,
    customer,
    requestId: input.requestId,
    start,
    expiresAt: store.expiryFor(start),
    notes,
    photoPaths,
    address: store.addresses.find((row) => row.id === input.addressId),
    teamMemberId,
  });
  // The booking is added at its listed price first. The listed subtotal is kept beside it, and
  // reprice then brings the booking to the offered one.
  if (offered !== null) {
    booking.listed_subtotal_cents = priced.subtotal_cents;
    reprice(store, booking, offered);
  }
  if (priced.promotion_id) {
    store.redemptions.push({
      promotion_id: priced.promotion_id,
      user_id: customer.id,
      booking_id: booking.id,
    });
  }
  store.notify(
    priced.professional_id,
    'booking_requested',
    offered === null ? 'Nouvelle demande de réservation' : 'Nouvelle demande · prix proposé',
    requestBody(
      booking,
      offered === null
        ? ''
        : ` — le client propose ${dirhams(offered)} DH (prix affiché ${dirhams(priced.subtotal_cents)} DH)`,
    ),
    booking.id,
  );
  return clone(booking);
}

function givesContact(notes: string): boolean {
  try {
    return notes !== '' && contactFieldProblem('customer_notes', notes) !== null;
  } catch {
    // A text that the guard cannot read must not keep anyone from booking.
    return false;
  }
}

/** Clients may only have so many requests open, and send so many in an hour. */
function requireRoomForMore(store: DemoStore, own: readonly Booking[]): void {
  const now = Date.now();
  const most = store.setting('max_pending_bookings_per_customer', 5);
  const completed = own.filter((row) => row.status === 'completed').length;
  const isTrusted = completed >= store.setting('trusted_customer_completed', 3);
  // With the fallback values, a client with two completed bookings may have min(2, 5) = 2 requests
  // pending, and one with three completed may have 5. The lower limit for new clients can never
  // exceed the general one.
  const limit = isTrusted ? most : Math.min(store.setting('new_customer_pending_limit', 2), most);
  // The status is worked out for this moment instead of being read from the row.
  const pending = own.filter((row) => effectiveStatus(row, now) === 'pending').length;
  if (pending >= limit) fail('TOO_MANY_PENDING_BOOKINGS');

  // A sliding hour: a booking made exactly 60 minutes ago no longer counts.
  const recent = own.filter((row) => toMs(row.created_at) > now - HOUR_MS).length;
  if (recent >= store.setting('max_bookings_per_hour', 10)) fail('RATE_LIMITED');
}

/** The subtotal that the client offers instead of the listed one; null when they don't. */
function priceOffer(
  store: DemoStore,
  priced: PricedQuote,
  isVisit: boolean,
  offered: number | null | undefined,
): number | null {
  const listed = priced.subtotal_cents;
  // Offering the listed price is no offer, so it passes even with a promotion or for a visit.
  if (offered === null || offered === undefined || offered === listed) return null;
  if (priced.promotion_id) fail('OFFER_WITH_PROMO');
  if (isVisit) fail('OFFER_NOT_ALLOWED');
  const rules = store.rules();
  const { min, max } = priceOfferBounds(
    listed,
    rules.price_offer_floor_pct,
    rules.price_offer_ceiling_pct,
  );
  // A remainder also tells what is no whole number.
  if (offered % 100 !== 0 || offered < min || offered > max) fail('OFFER_OUT_OF_RANGE');
  return offered;
}

/** The wanted start in milliseconds, when the professional and the chosen member are free. */
function freeStart(
  store: DemoStore,
  priced: PricedQuote,
  wanted: string,
  memberId: string | null,
): number {
  const start = toMs(wanted);
  // A text that is no date gives NaN, which would fail each comparison below and be reported as an
  // unavailable slot.
  if (!Number.isFinite(start)) fail('SLOT_REQUIRED');
  const free = slots(store, priced.professional_service_id, localDay(start), priced.quantity);
  // Instants are compared as numbers, so the same moment written in another way still matches.
  if (!free.some((slot) => toMs(slot.slot_start) === start)) {
    const earliest = Date.now() + earliestLeadHours(store.rules()) * HOUR_MS;
    // The list of slots doesn't say why a start is absent, so the lead time decides which reason
    // the client gets.
    fail(start < earliest ? 'SLOT_TOO_SOON' : 'SLOT_UNAVAILABLE');
  }
  if (memberId !== null) {
    if (!memberChoosable(store, priced.professional_id, memberId)) fail('TEAM_MEMBER_NOT_FOUND');
    const end = start + priced.duration_minutes * MINUTE_MS;
    // A slot in the list doesn't settle whether the chosen member is free, so the whole duration
    // is checked again for that person.
    if (!store.slotFree(priced.professional_id, start, end, null, memberId)) {
      fail('SLOT_UNAVAILABLE');
    }
  }
  return start;
}
