/*
 * Sets the answer deadline of booking requests and closes those that let it pass, telling the
 * customer each time.
 */
import { requestExpiry } from '@/core/domain/bookingDeadlines';
import { toMs } from '@/core/domain/instants';
import type { Instant } from '@/core/domain/types';
import type { DemoTables } from '../store/DemoTables';
import { iso } from '../store/rows';
import { setStatus } from './setStatus';

/** The answer deadline of a request made `now`. */
export const expiryFor = (store: DemoTables, start: Instant, now: Instant = Date.now()): string =>
  iso(requestExpiry(start, store.rules(), now));

/** Expires the requests past their deadline; answers how many. */
export function expireDue(store: DemoTables, now: Date | number = Date.now()): number {
  // A deadline equal to now is already past. Expired bookings are no longer pending, so a second
  // run neither counts nor notifies them again.
  const due = store.bookings.filter(
    (booking) => booking.status === 'pending' && toMs(booking.expires_at) <= Number(now),
  );
  for (const booking of due) {
    setStatus(
      store,
      booking.id,
      'expired',
      { id: null, role: 'system' },
      'Demande expirée sans réponse du professionnel',
    );
    store.notify(
      booking.customer_id,
      'booking_expired',
      'Demande expirée',
      `Votre demande « ${booking.service_name} » n'a pas reçu de réponse à temps.`,
      booking.id,
    );
  }
  return due.length;
}
