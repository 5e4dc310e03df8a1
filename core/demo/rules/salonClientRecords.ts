/*
 * Decides who may see a salon's client and builds the record they read. Access comes from owning
 * the client or from having served them, and the record joins the client row with details kept in
 * the salon state and the last completed visit.
 */
import type { SalonClientRecord } from '@/core/api/records';
import type { DemoTables } from '../store/DemoTables';
import type { ClientRow } from '../store/rowTypes';
import { fail } from '../store/fail';
import { clone } from '../store/rows';
import { salonMembers } from './members';
import { completedBookings } from './stampedVisits';

/** The salon reads all its clients; a member whom it allows to, those they have served. */
export const canReadClient = (store: DemoTables, userId: string, row: ClientRow): boolean =>
  row.professional_id === userId || hasServed(store, userId, row);

/** To anybody else a client looks absent. */
export function readableClient(store: DemoTables, userId: string, clientId: string): ClientRow {
  const row = store.clients.find(({ id }) => id === clientId);
  return row && canReadClient(store, userId, row) ? row : fail('NOT_FOUND');
}

/** The same for what only the salon itself may change. */
export function ownClient(store: DemoTables, userId: string, clientId: string): ClientRow {
  const row = readableClient(store, userId, clientId);
  // Somebody who can read the client but does not own it gets FORBIDDEN; those who cannot read it
  // have already got NOT_FOUND above.
  return row.professional_id === userId ? row : fail('FORBIDDEN');
}

function hasServed(store: DemoTables, userId: string, client: ClientRow): boolean {
  const salonId = client.professional_id;
  // The member must be active, have the permission and be linked to this account. One booking or
  // block with the client is then enough, whatever its status.
  return salonMembers(store, salonId)
    .filter((member) => member.is_active && member.can_view_clients && member.user_id === userId)
    .some(
      ({ id }) =>
        store
          .bookingsOfPro(salonId)
          .some((row) => row.team_member_id === id && row.customer_id === client.customer_id) ||
        store.blocks.some((row) => row.team_member_id === id && row.client_id === client.id),
    );
}

export function salonClientRecord(store: DemoTables, row: ClientRow): SalonClientRecord {
  const details = store.salon.clients.get(row.id);
  // A preferred member who has left the team gives a null name.
  const preferred = salonMembers(store, row.professional_id).find(
    ({ id }) => id === details?.preferred_member_id,
  );
  const starts = completedBookings(store, row).map(({ scheduled_start }) => scheduled_start);
  // The stored details come last and replace the placeholders above them, such as the colour and
  // the tags.
  return {
    id: row.id,
    name: row.name,
    note: row.note,
    client_number: row.number,
    color: 'plum',
    tags: [],
    avatar_path: null,
    preferred_member_id: null,
    preferred_member_name: preferred?.name ?? null,
    from_kavo: row.customer_id !== null,
    last_visit: starts.sort().at(-1) ?? null,
    return_on: null,
    visits: [],
    media: [],
    ...clone(details),
  };
}
