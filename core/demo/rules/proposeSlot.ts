/*
 * Records a proposed start on the booking itself, notes the event and asks the client to answer.
 */
import type { Booking } from '@/core/api/records';
import type { DemoTables } from '../store/DemoTables';
import { iso } from '../store/rows';
import { slotFr } from './frenchTexts';

/** The professional proposes another start (in milliseconds). All checks are the caller's. */
export function proposeSlot(store: DemoTables, booking: Booking, start: number): void {
  // The scheduled start and end stay as they are, so the booking keeps its present slot while the
  // proposal is open.
  booking.proposed_start = iso(start);
  booking.proposed_at = iso();
  store.noteEvent(booking, 'professional', 'Autre créneau proposé');
  store.notify(
    booking.customer_id,
    'booking_slot_proposed',
    'Nouveau créneau proposé',
    `« ${booking.service_name} » : le professionnel propose le ${slotFr(start)}. Acceptez ou refusez dans l'application.`,
    booking.id,
  );
}
