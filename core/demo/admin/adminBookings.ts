/*
 * Lets staff read bookings, pass one to another professional and set its status. Reads go through
 * `withStatus` or gather one booking with its related rows. An assignment runs every check in
 * `requireAssignable` before `reassign` writes anything; the audit entry and the two notifications
 * follow. The booking is edited in the store itself, so the order of these steps matters.
 */
import type { AdminBookingsApi } from '@/core/api/contract';
import type { Booking } from '@/core/api/records';
import { toMs } from '@/core/domain/instants';
import type { BookingStatus } from '@/core/domain/types';
import type { DemoStore } from '../DemoStore';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { requestBody } from '../rules/frenchTexts';
import { settle } from '../rules/payments';
import { newestFirst } from '../store/newestFirst';
import { clone, contains, iso, pageOf } from '../store/rows';
import { demoBrowsing } from '../topLevel/browsing';

/**
 * The dispute methods of the same contract come from `demoAdminDisputes`.
 */
type BookingsApi = Pick<
  AdminBookingsApi,
  | 'listBookings'
  | 'searchBookings'
  | 'getBooking'
  | 'listAssignableProfessionals'
  | 'assignProfessional'
  | 'setBookingStatus'
>;

/** Requests that nobody took: all but those that hold someone's time or are over. */
const assignable: readonly BookingStatus[] = ['pending', 'rejected', 'expired'];

export function demoAdminBookings(frame: DemoFrame): BookingsApi {
  const { store, user, reviewerId, adminId } = frame;
  const { listOffers } = demoBrowsing(frame);

  const withStatus = (status?: BookingStatus): Booking[] => {
    // Runs before the filter so that a request whose time has run out is judged by its new status.
    store.expireDue();
    // No status keeps all bookings. The filter builds a new array, so sorting leaves the store's
    // order alone.
    return store.bookings.filter((row) => !status || row.status === status).sort(newestFirst);
  };

  return {
    listBookings: async (status) => {
      reviewerId();
      return clone(withStatus(status));
    },

    searchBookings: async ({ status, search, ...page }) => {
      reviewerId();
      const found = withStatus(status).filter((row) =>
        contains(
          search,
          row.reference,
          row.service_name,
          row.category_name,
          row.zone_name,
          row.customer_first_name,
        ),
      );
      return pageOf(found, page);
    },

    getBooking: async (id) => {
      reviewerId();
      const booking = store.booking(id);
      if (!booking) return null;
      // For a moderator this stays undefined, so the answer has a null payment and no payment
      // event matches.
      const payment = user().role === 'admin' ? store.paymentOf(id) : undefined;
      // If the booking has had several disputes, the last one stored is shown. Parts that don't
      // exist are given as null.
      return clone({
        booking,
        history: store.history.filter((row) => row.booking_id === id),
        review: store.reviewOf(id) ?? null,
        professional: store.professional(booking.professional_id) ?? null,
        dispute: store.disputes.findLast((row) => row.booking_id === id) ?? null,
        payment: payment ?? null,
        payment_events: store.paymentEvents.filter((row) => row.payment_id === payment?.id),
        customer: store.profile(booking.customer_id) ?? null,
      });
    },

    // A salon booking gets an empty list because `requireAssignable` would refuse it anyway. The
    // offers are looked up by service and zone without the time, so somebody listed here may still
    // be refused with SLOT_CONFLICT.
    listAssignableProfessionals: async (bookingId) => {
      adminId();
      const booking = store.booking(bookingId);
      if (!booking || booking.location_mode === 'salon') return [];
      const offers = await listOffers(booking.service_id, booking.zone_id);
      return offers.map(({ professional }) => professional);
    },

    assignProfessional: async (bookingId, professionalId, note) => {
      const actorId = reviewerId();
      const booking = store.booking(bookingId) ?? fail('BOOKING_NOT_FOUND');
      // Throws before the first write, so a refused assignment leaves the booking as it was and
      // notifies nobody.
      requireAssignable(store, booking, professionalId);
      reassign(store, booking, professionalId, note);
      store.audit(actorId, 'booking_assigned', 'bookings', bookingId, {
        to_professional: professionalId,
        note,
      });
      store.notify(
        professionalId,
        'booking_requested',
        'Nouvelle demande de réservation',
        requestBody(booking),
        bookingId,
      );
      store.notify(
        booking.customer_id,
        'booking_reassigned',
        'Votre demande a été transmise',
        `Votre demande « ${booking.service_name} » a été transmise à un autre professionnel.`,
        bookingId,
      );
      return clone(booking);
    },

    setBookingStatus: async (bookingId, status, note) => {
      const actorId = reviewerId();
      if (!note.trim()) fail('REASON_REQUIRED');
      // Going back to pending means choosing a professional, with all the checks of
      // `assignProfessional`.
      if (status === 'pending') fail('USE_ASSIGNMENT');
      const booking = store.booking(bookingId) ?? fail('BOOKING_NOT_FOUND');
      // Neither entering nor leaving a dispute is possible here: `resolveDispute` has to close the
      // dispute and its booking together.
      if (booking.status === 'disputed' || status === 'disputed') fail('USE_DISPUTE_RESOLUTION');
      // A status change that the store refuses throws here, before the audit entry and the message
      // to the client.
      store.setStatus(bookingId, status, { id: actorId, role: 'admin' }, note.trim());
      store.audit(actorId, `booking_status_${status}`, 'bookings', bookingId, { note });
      store.notify(
        booking.customer_id,
        'admin_message',
        'Réservation mise à jour',
        `Votre réservation « ${booking.service_name} » a été mise à jour par l'assistance.`,
        bookingId,
      );
      return clone(booking);
    },
  };
}

/**
 * Reports the first rule that fails and changes nothing. The professional must be approved,
 * actively offer the service, serve the zone and be free for the whole slot.
 */
function requireAssignable(store: DemoStore, booking: Booking, professionalId: string): void {
  const { status, scheduled_start, scheduled_end, service_id, zone_id } = booking;
  // At a salon the client goes there: another one would be another place.
  if (!assignable.includes(status) || booking.location_mode === 'salon') fail('INVALID_TRANSITION');
  // A start equal to the present moment is already too late.
  if (toMs(scheduled_start) <= Date.now()) fail('SLOT_TOO_SOON');
  if (store.professional(professionalId)?.status !== 'approved') fail('PROFESSIONAL_NOT_APPROVED');
  const isTheirs = (row: { professional_id: string }) => row.professional_id === professionalId;
  // An offer that has been switched off doesn't count.
  const offersIt = store.proServices.some(
    (row) => isTheirs(row) && row.service_id === service_id && row.is_active,
  );
  if (!offersIt) fail('OFFER_NOT_AVAILABLE');
  const serves = store.proZones.some((row) => isTheirs(row) && row.zone_id === zone_id);
  if (!serves) fail('PROFESSIONAL_ZONE_NOT_COVERED');
  if (!store.slotFree(professionalId, toMs(scheduled_start), toMs(scheduled_end))) {
    fail('SLOT_CONFLICT');
  }
}

/**
 * Makes the booking a fresh request to the new professional, with a new expiry and without the
 * earlier negotiation. The caller must have run `requireAssignable`, as nothing is checked here.
 */
function reassign(store: DemoStore, booking: Booking, professionalId: string, note?: string): void {
  const now = iso();
  // Read before the status is overwritten, since the history entry needs it: an expired request is
  // recorded as coming from 'expired'.
  const from = booking.status;
  Object.assign(booking, {
    professional_id: professionalId,
    status: 'pending',
    status_reason: null,
    updated_at: now,
    expires_at: store.expiryFor(booking.scheduled_start),
    // Agreed or asked of the one before; the new professional never said any of it.
    counter_subtotal_cents: null,
    counter_at: null,
    proposed_start: null,
    proposed_at: null,
    requested_start: null,
    requested_at: null,
    team_member_id: null,
  } satisfies Partial<Booking>);
  // The professional and status were written directly, without `store.setStatus`, so the store has
  // to reindex before the new professional's list can be relied on.
  store.reindex();
  store.addHistory(
    booking,
    from,
    'admin',
    note ? `Attribution manuelle : ${note}` : 'Attribution manuelle',
    now,
  );
  // Comes last, so that it works from the new professional and status.
  settle(store, booking);
}
