/*
 * Keeps each professional's client book. Clients enter either through a booking, tied to a
 * customer account, or by a typed name alone; both ways end in addClient.
 */
import type { Booking } from '@/core/api/records';
import { blocksSlot } from '@/core/domain/bookingStatus';
import { uuid } from '@/core/domain/ids';
import type { DemoTables } from '../store/DemoTables';
import { iso } from '../store/rows';
import type { ClientRow } from '../store/rowTypes';

/** Enters the client of a confirmed booking into the professional's book. */
export function syncClient(store: DemoTables, booking: Booking): void {
  const { professional_id, customer_id, status } = booking;
  if (!professional_id || !(blocksSlot(status) || status === 'completed')) return;
  // Makes repeated calls for the same customer harmless: the existing row stays, name included.
  const isKnown = store.clients.some(
    (row) => row.professional_id === professional_id && row.customer_id === customer_id,
  );
  if (isKnown) return;
  const name = (booking.customer_first_name ?? '').trim().slice(0, 60) || 'Cliente Kavo';
  addClient(store, professional_id, customer_id, name);
}

/** The id of the client whom the professional knows by that name only; null for no name. */
export function clientForName(
  store: DemoTables,
  professionalId: string,
  name: string,
): string | null {
  // Cut as it is when stored, so that a long name finds its row again.
  const wanted = name.trim().slice(0, 60);
  if (!wanted) return null;
  // Rows tied to an account are passed over, even under the same name. Case and outer spaces do
  // not count: " marie " finds "Marie".
  const known = store.clients.find(
    (row) =>
      row.professional_id === professionalId &&
      row.customer_id === null &&
      row.name.trim().toLowerCase() === wanted.toLowerCase(),
  );
  return (known ?? addClient(store, professionalId, null, wanted)).id;
}

/**
 * The number comes from one counter for the whole store, so a single professional's numbers may
 * have gaps.
 */
function addClient(
  store: DemoTables,
  professionalId: string,
  customerId: string | null,
  name: string,
): ClientRow {
  const row: ClientRow = {
    id: uuid(),
    professional_id: professionalId,
    customer_id: customerId,
    number: ++store.clientNumber,
    name,
    note: '',
    created_at: iso(),
  };
  store.clients.push(row);
  return row;
}
