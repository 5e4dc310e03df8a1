/*
 * Opens a claim on a booking. The refusals come first, so a refused call changes nothing; then the
 * booking's status changes, the claim is stored, and the other party and the admins are told.
 */
import type { Dispute, DisputeCategory } from '@/core/api/records';
import { canOpenDispute } from '@/core/domain/bookingRules';
import { uuid } from '@/core/domain/ids';
import type { DemoTables } from '../store/DemoTables';
import { fail } from '../store/fail';
import { clone, iso } from '../store/rows';
import type { BookingParty } from './bookingParty';
import { setStatus } from './setStatus';

/** Either party of a booking claims that something went wrong. */
export function openDispute(
  store: DemoTables,
  { booking, userId, role, otherId }: BookingParty,
  category: DisputeCategory,
  description: string,
): Dispute {
  const text = description.trim();
  // Counted after trimming, so ten spaces are too short.
  if (text.length < 10) fail('DESCRIPTION_TOO_SHORT');
  if (booking.status === 'disputed') fail('DISPUTE_ALREADY_OPEN');
  if (!canOpenDispute(booking, store.rules())) {
    fail(booking.status === 'accepted' ? 'DISPUTE_TOO_EARLY' : 'INVALID_TRANSITION');
  }

  // Built before setStatus runs, because it records the status that the booking had until now;
  // afterwards that could already read 'disputed'.
  const dispute: Dispute = {
    id: uuid(),
    booking_id: booking.id,
    opened_by: userId,
    opened_by_role: role,
    category,
    description: text,
    status: 'open',
    previous_booking_status: booking.status,
    outcome: null,
    resolution: null,
    resolved_at: null,
    created_at: iso(),
  };
  const actor = { id: userId, role };
  setStatus(store, booking.id, 'disputed', actor, `Réclamation ouverte (${category})`);
  store.disputes.push(dispute);
  store.notify(
    otherId,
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
  // The caller gets a copy, so changing the answer leaves the stored claim alone.
  return clone(dispute);
}
