import type { Booking } from '@/core/api/records';
import { toMs } from '@/core/domain/instants';
import type { DemoTables } from '../store/DemoTables';
import type { ClientRow } from '../store/rowTypes';

/** The bookings made through Kavo that this client of a salon has had. */
export const completedBookings = (
  store: DemoTables,
  { professional_id, customer_id }: ClientRow,
): Booking[] =>
  store
    .bookingsOfPro(professional_id)
    .filter((row) => row.customer_id === customer_id && row.status === 'completed');

/** What earns a stamp on a salon's loyalty card: those who did not come earn nothing. */
export function stampedVisits(store: DemoTables, client: ClientRow, now = Date.now()): number {
  const appointments = store.blocks.filter(
    (row) =>
      row.client_id === client.id &&
      row.kind === 'appointment' &&
      !row.no_show_at &&
      toMs(row.ends_at) <= now,
  );
  return completedBookings(store, client).length + appointments.length;
}
