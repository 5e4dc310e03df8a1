/*
 * Moves a client's booking to another slot, or records the wish to move it. requireMove makes its
 * checks before anything is written, and then one of two paths is taken: move changes the times at
 * once, or only requested_start is set and the professional has to answer. Either way the
 * professional is notified, and withdrawReschedule takes an open wish back.
 */
import type { CustomerActionsApi } from '@/core/api/contract';
import type { Booking } from '@/core/api/records';
import { effectiveStatus } from '@/core/domain/bookingStatus';
import { HOUR_MS, MINUTE_MS, toMs } from '@/core/domain/instants';
import { localDay } from '@/core/domain/zonedTime';
import type { DemoStore } from '../DemoStore';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { slots } from '../rules/freeSlots';
import { slotFr } from '../rules/frenchTexts';
import { clone, iso } from '../store/rows';

type MovesApi = Pick<CustomerActionsApi, 'rescheduleBooking' | 'withdrawReschedule'>;

/** A client moves a booking, or asks for it when the professional answers moves by hand. */
export const demoCustomerMoves = ({ store, myBooking }: DemoFrame): MovesApi => ({
  rescheduleBooking: async (id, wanted) => {
    const booking = myBooking(id);
    const start = toMs(wanted);
    requireMove(store, booking, start);

    // The old start is read before move overwrites it, because the notification names both times.
    const { status, scheduled_start: current, service_name, professional_id } = booking;
    // Only an accepted booking can need an answer by hand; a pending request moves at once. A
    // missing setting counts as automatic, since only false is tested.
    const byHand =
      status === 'accepted' && store.professional(professional_id)?.reschedule_auto === false;
    if (byHand) {
      booking.requested_start = iso(start);
      booking.requested_at = iso();
      store.noteEvent(booking, 'customer', `Le client propose le ${slotFr(start)}`);
    } else {
      move(store, booking, start);
      store.noteEvent(booking, 'customer', `Rendez-vous déplacé par le client au ${slotFr(start)}`);
    }
    store.notify(
      professional_id,
      'booking_rescheduled',
      byHand ? 'Le client propose un autre créneau' : 'Rendez-vous déplacé par le client',
      `« ${service_name} » — ${slotFr(start)} (${byHand ? 'actuel' : 'avant'} : ${slotFr(current)})`,
      id,
    );
    return clone(booking);
  },

  withdrawReschedule: async (id) => {
    const booking = myBooking(id);
    booking.requested_start = null;
    booking.requested_at = null;
    return clone(booking);
  },
});

function requireMove(store: DemoStore, booking: Booking, start: number): void {
  const now = Date.now();
  const status = effectiveStatus(booking, now);
  if (status !== 'pending' && status !== 'accepted') fail('INVALID_TRANSITION');
  // An open proposal from the professional has to be answered before the client can name another
  // time.
  if (booking.proposed_start) fail('PROPOSAL_PENDING');

  const current = toMs(booking.scheduled_start);
  if (status === 'accepted') {
    // With the default of 3 hours, a booking at 13:00 can be moved up to and including 10:00.
    const cutoff = current - store.setting('cancellation_cutoff_hours', 3) * HOUR_MS;
    if (cutoff < now) fail('RESCHEDULE_WINDOW_PASSED');
    const moves = booking.customer_reschedule_count ?? 0;
    // With the default of 2, counts of 0 and 1 pass and a third move is refused.
    if (moves >= store.setting('max_customer_reschedules', 2)) fail('RESCHEDULE_LIMIT');
  }

  if (start === current || !isFree(store, booking, start)) fail('INVALID_SLOT');
  // With the default of 2 hours, at 09:00 a pending request cannot move to 11:00 but can move to
  // 11:01, as the professional needs time left to answer.
  if (status === 'pending' && start - responseCutoffMs(store) <= now) fail('SLOT_TOO_SOON');
}

function isFree(store: DemoStore, booking: Booking, start: number): boolean {
  const { professional_id, service_id, quantity } = booking;
  const offer = store.proServices.find(
    (row) =>
      row.professional_id === professional_id && row.service_id === service_id && row.is_active,
  );
  // A start that is not a finite number ends here and so becomes INVALID_SLOT.
  if (!offer || !Number.isFinite(start)) return false;
  const isOffered = slots(store, offer.id, localDay(start), quantity).some(
    (slot) => toMs(slot.slot_start) === start,
  );
  // The slots are those of the whole team: the booking's own member must be free as well.
  return isOffered && store.canMoveTo(booking, start);
}

const responseCutoffMs = (store: DemoStore): number =>
  store.setting('pending_response_cutoff_hours', 2) * HOUR_MS;

/**
 * Writes the new times and drops any open wish. An accepted booking uses up one of its allowed
 * moves, a pending one does not.
 */
function move(store: DemoStore, booking: Booking, start: number): void {
  booking.scheduled_start = iso(start);
  booking.scheduled_end = iso(start + booking.duration_minutes * MINUTE_MS);
  booking.requested_start = null;
  booking.requested_at = null;
  booking.updated_at = iso();
  if (booking.status === 'accepted') {
    booking.customer_reschedule_count = (booking.customer_reschedule_count ?? 0) + 1;
  } else {
    const answerBy = start - responseCutoffMs(store);
    // The deadline can only come closer. A new start at 13:00 asks for an answer by 11:00, but a
    // deadline already set for 09:30 stays, and a later start never extends it.
    if (toMs(booking.expires_at) > answerBy) booking.expires_at = iso(answerBy);
  }
}
