/*
 * Puts together the booking side of the demo client API, from free slots and quotes to the
 * client's lists and a single booking with its history. Slots, prices, pages and creation are
 * worked out by functions that receive the shared store or frame; the code here adds who is asking
 * and limits what they see. Both lists call expireDue before reading, so that requests past their
 * deadline do not show as still open.
 */
import type { CustomerBookingApi } from '@/core/api/contract';
import { uuid } from '@/core/domain/ids';
import { PHOTO_MIME_TYPES, validateUpload } from '@/core/domain/uploads';
import { bookingPage } from '../rules/bookingPage';
import { byStart } from '../store/byStart';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { slots } from '../rules/freeSlots';
import { publicProfessional } from '../rules/publicProfessional';
import { quote } from '../rules/quote';
import { clone, without } from '../store/rows';
import { createBooking } from './createBooking';
import { demoCustomerAddresses } from './customerAddresses';

export function demoCustomerBooking(frame: DemoFrame): CustomerBookingApi {
  const { store, user } = frame;
  return {
    ...demoCustomerAddresses(frame),

    getAvailableSlots: async (offerId, day, quantity, memberId = null) =>
      slots(store, offerId, day, quantity, memberId),

    listSalonTeam: async (professionalId) => {
      // Unless the professional is approved and listed in teamChoice, the team comes back empty
      // and no error is raised.
      const isOpen =
        store.professional(professionalId)?.status === 'approved' &&
        store.teamChoice.has(professionalId);
      return store.team
        .filter((row) => isOpen && row.professional_id === professionalId && row.is_active)
        .map(({ id, name }) => ({ id, name }));
    },

    // The quote is worked out in full, then loses the commission and the promotion's id before it
    // reaches the client.
    quoteBooking: async (request) =>
      without(
        quote(store, user().id, request),
        'commission_rate_bps',
        'commission_cents',
        'promotion_id',
      ),

    createBooking: async (input) => createBooking(frame, input),

    uploadBookingPhoto: async (file) => {
      const userId = user().id;
      const problem = validateUpload(file, PHOTO_MIME_TYPES);
      // No file is stored, only a path is made. It starts with the user's id, which is what
      // incident reports require of their attachments.
      return problem ? fail(problem) : `${userId}/${uuid()}`;
    },

    listBookings: async () => {
      const userId = user().id;
      store.expireDue();
      // sort works in place, so it gets a copy of the array. The swapped arguments reverse the
      // order of byStart.
      return clone([...store.bookingsOfCustomer(userId)].sort((a, b) => byStart(b, a)));
    },

    listBookingsPage: async (request) => {
      const userId = user().id;
      store.expireDue();
      return bookingPage(store, userId, request);
    },

    getBooking: async (id) => {
      const reader = user();
      const isAdmin = reader.role === 'admin';
      const booking = store.booking(id);
      // Another client's booking gives null, just like an unknown id; an admin may read them all.
      if (!booking || (booking.customer_id !== reader.id && !isAdmin)) return null;
      const professional = store.professional(booking.professional_id);
      // A client sees only disputes they opened themselves. Of those left, the last one in the
      // store is returned.
      const disputes = store.disputes.filter(
        (row) => row.booking_id === id && (isAdmin || row.opened_by === reader.id),
      );
      return {
        booking: clone(booking),
        history: clone(store.history.filter((row) => row.booking_id === id)),
        review: clone(store.reviewOf(id) ?? null),
        professional: professional ? publicProfessional(professional) : null,
        dispute: clone(disputes.at(-1) ?? null),
      };
    },
  };
}
