/*
 * Builds the part of the demo client API in which a client gives an answer: cancels or reconfirms
 * a booking, or says yes or no to a proposed slot, a counter price or an extra. Each answer first
 * finds its row and checks that the answer is still possible, stopping through fail otherwise. It
 * then changes the row in the shared store in place, notifies the professional and returns a
 * clone, so the caller never holds the stored row. Accepting a slot has its own function,
 * acceptSlot, which relies on its caller for the check that a proposal is open.
 */
import type { CustomerActionsApi } from '@/core/api/contract';
import type { Booking } from '@/core/api/records';
import { canCustomerCancel, canReconfirm } from '@/core/domain/bookingRules';
import { effectiveStatus } from '@/core/domain/bookingStatus';
import { MINUTE_MS, toMs } from '@/core/domain/instants';
import { demoNow } from '../seed/demoTexts';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { dirhams, slotFr } from '../rules/frenchTexts';
import { clientPays, reprice, shares } from '../rules/payments';
import { clone, iso } from '../store/rows';

type AnswersApi = Pick<
  CustomerActionsApi,
  | 'cancelBooking'
  | 'reconfirmBooking'
  | 'respondSlotProposal'
  | 'respondPriceCounter'
  | 'listExtras'
  | 'respondExtra'
  | 'getExtraPhotoUrls'
>;

/** What a client answers about a booking: still coming or not, and yes or no to the professional. */
export function demoCustomerAnswers(frame: DemoFrame): AnswersApi {
  const { store, user, actor, myBooking } = frame;
  return {
    cancelBooking: async (id, reason) => {
      const booking = myBooking(id);
      const permission = canCustomerCancel(booking, store.rules());
      if (!permission.allowed) fail(permission.reason);
      // A reason made only of spaces trims to an empty string; || lets the default text replace
      // that too, which ?? would not.
      store.setStatus(id, 'cancelled', actor(), reason?.trim() || 'Annulée par le client');
      store.notify(
        booking.professional_id,
        'booking_cancelled',
        'Réservation annulée par le client',
        booking.service_name,
        id,
      );
      return clone(booking);
    },

    reconfirmBooking: async (id) => {
      const booking = myBooking(id);
      if (!canReconfirm(booking)) fail('RECONFIRM_NOT_AVAILABLE');
      // If a second reconfirmation gets this far, the first time stamp stays and the professional
      // is not notified again.
      if (!booking.customer_reconfirmed_at) {
        booking.customer_reconfirmed_at = iso();
        store.notify(
          booking.professional_id,
          'booking_reminder',
          'Présence reconfirmée',
          booking.service_name,
          id,
        );
      }
      return clone(booking);
    },

    respondSlotProposal: async (id, accept) => {
      const booking = myBooking(id);
      // The status is worked out for this moment, because the stored one alone does not say
      // whether the booking is still open.
      const status = effectiveStatus(booking);
      const { proposed_start } = booking;
      if (!proposed_start || (status !== 'pending' && status !== 'accepted')) fail('NO_PROPOSAL');
      if (accept) acceptSlot(frame, booking, proposed_start);
      else {
        // Refusing clears the proposal alone: the scheduled time and the status stay as they are.
        booking.proposed_start = null;
        booking.proposed_at = null;
        store.noteEvent(booking, 'customer', 'Créneau proposé refusé par le client');
        store.notify(
          booking.professional_id,
          'booking_slot_proposed',
          'Créneau refusé',
          `Le client a refusé le créneau proposé pour « ${booking.service_name} ».`,
          id,
        );
      }
      return clone(booking);
    },

    respondPriceCounter: async (id, accept) => {
      const booking = myBooking(id);
      const counter = booking.counter_subtotal_cents;
      // A counter of 0 counts as no proposal, just like null.
      if (!counter || effectiveStatus(booking) !== 'pending') fail('NO_PRICE_PROPOSAL');
      if (accept) {
        // The status first: it refuses a time that is taken by now, and then the price must stay.
        store.setStatus(
          id,
          'accepted',
          actor(),
          'Prix proposé par le professionnel, accepté par le client',
        );
        reprice(store, booking, counter);
        store.notify(
          booking.professional_id,
          'booking_accepted',
          'Prix accepté',
          `« ${booking.service_name} » est confirmé à ${dirhams(counter)} DH.`,
          id,
        );
      } else {
        // subtotal_cents is left alone, so the request stays open at the client's own price, which
        // the notification below quotes.
        booking.counter_subtotal_cents = null;
        booking.counter_at = null;
        store.noteEvent(
          booking,
          'customer',
          'Prix proposé par le professionnel refusé par le client',
        );
        store.notify(
          booking.professional_id,
          'booking_price_countered',
          'Prix refusé',
          `Le client garde son prix de ${dirhams(booking.subtotal_cents)} DH pour « ${booking.service_name} ». Vous pouvez encore accepter ou refuser la demande.`,
          id,
        );
      }
      return clone(booking);
    },

    listExtras: async (bookingId) => {
      // An unknown booking or one of another client gives an empty list here, not an error.
      const isMine = store.booking(bookingId)?.customer_id === user().id;
      return store.extras
        .filter((extra) => isMine && extra.booking_id === bookingId)
        .map((extra) => ({ ...clone(extra), description: demoNow(extra.description) }));
    },

    respondExtra: async (extraId, accept) => {
      const userId = user().id;
      const extra = store.extras.find((row) => row.id === extraId) ?? fail('EXTRA_NOT_FOUND');
      const booking = store.booking(extra.booking_id);
      // An extra of another client's booking gets the same code as an unknown id, so the answer
      // does not reveal that it exists.
      if (booking?.customer_id !== userId) fail('EXTRA_NOT_FOUND');
      // An extra is answered once, and only while the work is in progress; a second answer finds
      // it no longer proposed.
      if (extra.status !== 'proposed' || booking.status !== 'in_progress') fail('EXTRA_CLOSED');

      extra.status = accept ? 'accepted' : 'refused';
      extra.responded_at = iso();
      if (accept) {
        // The extra is counted in both sums: with a total of 20000 and no extras yet, an extra of
        // 5000 gives extras of 5000 and a total of 25000.
        booking.extras_cents = (booking.extras_cents ?? 0) + extra.amount_cents;
        booking.total_cents += extra.amount_cents;
      }
      // A loyalty reward stays given: the client pays the extra, not the reward.
      const toPay = clientPays(booking);
      // toPay was computed after the total was raised, so an accepted extra is already in it. The
      // payment is then split anew with the commission it already owed.
      const payment = store.paymentOf(booking.id);
      if (accept && payment) Object.assign(payment, shares(toPay, payment.commission_due_cents));
      if (accept) store.syncClient(booking);

      const amount = dirhams(extra.amount_cents);
      store.noteEvent(
        booking,
        'customer',
        `Complément ${accept ? 'accepté' : 'refusé'} : ${amount} DH`,
      );
      store.notify(
        booking.professional_id,
        'booking_extra_answered',
        accept ? 'Complément accepté' : 'Complément refusé',
        accept
          ? `« ${extra.description} » : ${amount} DH acceptés. Nouveau total à encaisser : ${dirhams(toPay)} DH.`
          : `« ${extra.description} » : refusé. Le client paie le prix prévu, ${dirhams(toPay)} DH. Ne faites pas ce travail.`,
        booking.id,
      );
      return clone(extra);
    },

    // The demo keeps no photos of extras.
    getExtraPhotoUrls: async () => [],
  };
}

/**
 * Moves the booking to the proposed time and accepts it if it was still pending. Both checks come
 * before the first write, so a refused slot leaves the row and its proposal untouched. The end
 * follows from the duration: a start at 13:00 with 90 minutes ends at 14:30.
 */
function acceptSlot({ store, actor }: DemoFrame, booking: Booking, proposed: string): void {
  const start = toMs(proposed);
  const end = start + booking.duration_minutes * MINUTE_MS;
  // A proposal can lie unanswered until its own start has passed.
  if (start < Date.now()) fail('INVALID_SLOT');
  // The time may have been taken since it was proposed.
  if (!store.canMoveTo(booking, start)) fail('SLOT_CONFLICT');

  // An earlier reconfirmation was given for the old time, so it is cleared with the rest. The
  // satisfies clause makes the compiler check the field names, which Object.assign alone would not
  // do.
  Object.assign(booking, {
    scheduled_start: iso(start),
    scheduled_end: iso(end),
    proposed_start: null,
    proposed_at: null,
    // Granted later, the client's own earlier wish would undo what both have just agreed on.
    requested_start: null,
    requested_at: null,
    customer_reconfirmed_at: null,
    reconfirm_requested_at: null,
    updated_at: iso(),
  } satisfies Partial<Booking>);
  // A pending request is accepted together with its time, while an accepted booking only moves.
  // The new times are written first, so setStatus finds the new slot in the row.
  if (booking.status === 'pending') {
    store.setStatus(
      booking.id,
      'accepted',
      actor(),
      'Créneau proposé par le professionnel, accepté par le client',
    );
  }
  // dateAndTimeFr rewrites the text of slotFr and adds the seconds from the ISO string:
  // "06/05/2026 à 14h00" becomes "06/05/2026 14:00:00".
  store.noteEvent(booking, 'customer', `Rendez-vous déplacé au ${dateAndTimeFr(start)}`);
  store.notify(
    booking.professional_id,
    'booking_rescheduled',
    'Créneau accepté',
    `« ${booking.service_name} » est confirmé au nouveau créneau.`,
    booking.id,
  );
}

/** "12/06/2026 16:00:00" */
const dateAndTimeFr = (ms: number): string =>
  `${slotFr(ms).replace(' à ', ' ').replace('h', ':')}:${iso(ms).slice(17, 19)}`;
