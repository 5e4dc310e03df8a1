/*
 * Carries an accepted booking through its last steps: start, complete or cancel, then the
 * declaration of the cash received. Each call looks up the professional's own booking, checks that
 * its status allows the step, changes the store and returns the professional's view of it. Status
 * moves from accepted to in_progress to completed, while cancelling is possible only from
 * accepted. Loyalty rewards change the price along the way.
 */
import type { ProBookingsApi } from '@/core/api/contract';
import { canProStart } from '@/core/domain/bookingRules';
import { blocksSlot } from '@/core/domain/bookingStatus';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { askForReview } from '../rules/askForReview';
import { applyReward, declareCash } from '../rules/payments';
import { proView } from '../rules/proView';
import { iso } from '../store/rows';
import { clientNotifier } from '../rules/notifyClient';

type JobsApi = Pick<
  ProBookingsApi,
  'start' | 'complete' | 'cancel' | 'applyLoyaltyReward' | 'declareCashReceived'
>;

/** What a professional does with an accepted booking, up to the cash. */
export function demoProJobs({ store, approvedPro, myProBooking, actor }: DemoFrame): JobsApi {
  const notifyClient = clientNotifier(store);

  return {
    start: async (id) => {
      // Called for its check alone; the result is not needed.
      approvedPro();
      const booking = myProBooking(id);
      if (booking.status !== 'accepted') fail('INVALID_TRANSITION');
      // Being accepted is not enough: the start must also fall within the window that the store's
      // rules set in minutes.
      if (!canProStart(booking, Date.now(), store.rules().start_window_minutes)) {
        fail('TOO_EARLY_TO_START');
      }
      store.setStatus(id, 'in_progress', actor());
      notifyClient(
        booking,
        'booking_started',
        'Prestation commencée',
        `Votre prestation « ${booking.service_name} » a commencé.`,
      );
      return proView(store, booking);
    },

    complete: async (id) => {
      approvedPro();
      const booking = myProBooking(id);
      if (booking.status !== 'in_progress') fail('INVALID_TRANSITION');
      store.setStatus(id, 'completed', actor());
      // Comes after the status change, so the review is asked for on a completed booking.
      askForReview(store, booking);
      return proView(store, booking);
    },

    cancel: async (id, reason) => {
      const note = reason.trim();
      // Counts the trimmed text, so five spaces are no reason. This is checked before the booking
      // is looked up.
      if (note.length < 5) fail('REASON_REQUIRED');
      const booking = myProBooking(id);
      if (booking.status !== 'accepted') fail('INVALID_TRANSITION');
      store.setStatus(id, 'cancelled', actor(), note);
      notifyClient(
        booking,
        'booking_cancelled',
        'Réservation annulée par le professionnel',
        booking.service_name,
      );
      return proView(store, booking);
    },

    applyLoyaltyReward: async (id, mode, discountCents) => {
      approvedPro();
      const booking = myProBooking(id);
      if (!blocksSlot(booking.status)) fail('INVALID_TRANSITION');
      // Readiness matters only for a first reward. Removing one needs no check, and a booking that
      // already has a mode may switch to another.
      if (mode !== 'none' && !booking.loyalty_mode && !store.loyaltyReady.has(id)) {
        fail('REWARD_NOT_READY');
      }
      let discount = mode === 'free' ? booking.total_cents : 0;
      if (mode === 'discount') {
        discount = discountCents ?? 0;
        // A discount is a whole number of cents that leaves something to pay. For a total of
        // 10000, 1 to 9999 pass and 10000 is refused; that is what the mode 'free' is for. A
        // missing amount becomes 0 and is refused too.
        if (!Number.isInteger(discount) || discount < 1 || discount >= booking.total_cents) {
          fail('VALIDATION');
        }
      }

      applyReward(store, booking, mode === 'none' ? null : mode, discount);
      return proView(store, booking);
    },

    declareCashReceived: async (id) => {
      const booking = myProBooking(id);
      const payment = store.paymentOf(id);
      // The optional chaining also turns away a booking without a payment. Declaring twice fails
      // when the first declaration has moved the payment out of this status.
      if (booking.status !== 'completed' || payment?.status !== 'awaiting_cash_declaration') {
        fail('PAYMENT_NOT_DECLARABLE');
      }
      // One instant for both the payment and its event, so the two records agree.
      const now = iso();
      declareCash(payment, booking.professional_id, now);
      store.paymentEvents.push({
        id: store.nextId(),
        payment_id: payment.id,
        event_type: 'cash_declared',
        old_values: null,
        new_values: { amount_cents: payment.amount_cents },
        note: null,
        created_at: now,
      });
      return proView(store, booking);
    },
  };
}
