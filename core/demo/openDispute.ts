/*
 * Lets a party of a booking open a dispute: the checks run first, then the booking becomes
 * 'disputed', the claim is stored, and the other party and the admins are notified. A refusal
 * therefore leaves the store as it was.
 */
import type { Dispute, DisputeCategory } from '@/core/api/records';
import { canOpenDispute } from '@/core/domain/bookingRules';
import { uuid } from '@/core/domain/ids';
import { fail } from './fail';
import type { DemoFrame } from './frame';
import { clone, iso } from './rows';

/** Either party of a booking claims that something went wrong. */
export function openDispute(
  frame: DemoFrame,
  bookingId: string,
  category: DisputeCategory,
  description: string,
): Dispute {
  const { store } = frame;
  const user = frame.user();
  const booking = store.booking(bookingId);
  const isCustomer = booking?.customer_id === user.id;
  // An outsider gets the same answer as for an unknown id, so the code does not tell that the
  // booking exists.
  if (!booking || (!isCustomer && booking.professional_id !== user.id)) fail('BOOKING_NOT_FOUND');

  const text = description.trim();
  if (text.length < 10) fail('DESCRIPTION_TOO_SHORT');
  // Asked before canOpenDispute, so that a second claim gets its own code.
  if (booking.status === 'disputed') fail('DISPUTE_ALREADY_OPEN');
  if (!canOpenDispute(booking, store.rules())) {
    fail(booking.status === 'accepted' ? 'DISPUTE_TOO_EARLY' : 'INVALID_TRANSITION');
  }

  // Built before setStatus, because previous_booking_status has to hold the status from before the
  // dispute.
  const dispute: Dispute = {
    id: uuid(),
    booking_id: booking.id,
    opened_by: user.id,
    opened_by_role: isCustomer ? 'customer' : 'professional',
    category,
    description: text,
    status: 'open',
    previous_booking_status: booking.status,
    outcome: null,
    resolution: null,
    resolved_at: null,
    created_at: iso(),
  };
  store.setStatus(booking.id, 'disputed', frame.actor(), `Réclamation ouverte (${category})`);
  store.disputes.push(dispute);
  store.notify(
    isCustomer ? booking.professional_id : booking.customer_id,
    'dispute_opened',
    'Un problème a été signalé',
    `Un problème a été signalé pour « ${booking.service_name} ».`,
    booking.id,
  );
  store.notifyAdmins(
    'dispute_opened',
    'Nouvelle réclamation',
    `Réservation ${booking.reference} — ${category}`,
    booking.id,
  );
  return clone(dispute);
}
