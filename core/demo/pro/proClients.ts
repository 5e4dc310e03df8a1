/*
 * Manages the professional's client book and works out each client's history from the visits found
 * in the store. Nothing about visits is kept on the client: counts, last visit and next visit are
 * computed on each read. Clients with an account are treated differently from those typed in by
 * hand, whose name can be changed and whose record can be deleted.
 */
import type { ProPeopleApi } from '@/core/api/contract';
import type { ProClientRecord } from '@/core/api/records';
import { blocksSlot } from '@/core/domain/bookingStatus';
import { cutText } from '@/core/domain/cutText';
import { clientVisits, type Visit } from '../rules/clientVisits';
import type { ClientRow } from '../store/rowTypes';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { iso, without } from '../store/rows';

type ClientsApi = Pick<ProPeopleApi, 'listClients' | 'getClient' | 'saveClient' | 'deleteClient'>;

const MAX_NOTE = 500;
const sameName = (a: string, b: string) => a.trim().toLowerCase() === b.trim().toLowerCase();

/** The professional's book of clients. */
export function demoProClients({ store, user }: DemoFrame): ClientsApi {
  // Returns undefined for an unknown client as well as another professional's, and leaves the
  // reaction to the caller: reading gives null, while saving and deleting fail.
  const find = (id: string): ClientRow | undefined => {
    const userId = user().id;
    return store.clients.find((row) => row.id === id && row.professional_id === userId);
  };

  return {
    listClients: async () => {
      const { id } = user();
      const visits = clientVisits(store, id);
      const now = iso();
      const { compare } = new Intl.Collator();
      return store.clients
        .filter((row) => row.professional_id === id)
        .map((row) => overview(row, visits.get(row.id) ?? [], now))
        .sort((a, b) => {
          const [lastA, lastB] = [a.last_visit ?? '', b.last_visit ?? ''];
          return lastA === lastB ? compare(a.name, b.name) : lastA < lastB ? 1 : -1;
        });
    },

    getClient: async (id) => {
      const row = find(id);
      if (!row) return null;
      const visits = clientVisits(store, row.professional_id).get(id) ?? [];
      return {
        id,
        name: row.name,
        note: row.note,
        from_kavo: row.customer_id !== null,
        created_at: row.created_at,
        history: visits.map((visit) => without(visit, 'isMissed')),
      };
    },

    saveClient: async (id, name, note) => {
      user();
      if (note.length > MAX_NOTE) fail('NOTES_TOO_LONG');
      const row = find(id) ?? fail('NOT_FOUND');
      const wanted = cutText(name.trim(), 60);
      // An account's own name stays.
      if (row.customer_id === null && wanted) {
        // Only clients without an account are compared, so a hand-typed name may equal that of an
        // account. The row itself is left out, or saving a note under an unchanged name would
        // fail.
        const isTaken = store.clients.some(
          (other) =>
            other !== row &&
            other.professional_id === row.professional_id &&
            other.customer_id === null &&
            sameName(other.name, wanted),
        );
        if (isTaken) fail('CLIENT_EXISTS');
        row.name = wanted;
      }
      // The note is saved even when the name was blank or could not be changed.
      row.note = note.trim();
    },

    deleteClient: async (id) => {
      const row = find(id) ?? fail('NOT_FOUND');
      // Bookings would bring back a client who has an account.
      if (row.customer_id !== null) {
        row.note = '';
        return;
      }
      store.clients = store.clients.filter((other) => other !== row);
      // Agenda entries stay with their label and lose only the link to the deleted client.
      for (const block of store.blocks) if (block.client_id === id) block.client_id = null;
    },
  };
}

/**
 * Relies on visits running from the latest to the earliest. With visits on 9, 8, 3 and 1 May and a
 * present of 4 May, the first past one is the 3rd, and searching from the end finds the 8th as the
 * next one, not the 9th. Starts are compared as text, so they need the same ISO form as now.
 */
function overview(row: ClientRow, visits: readonly Visit[], now: string): ProClientRecord {
  const isPlanned = ({ kind, status, isMissed }: Visit) =>
    kind === 'appointment' ? !isMissed : status !== null && blocksSlot(status);
  // Cancelled bookings and missed appointments do not count as visits. Completed ones are named
  // separately, so they count whatever blocksSlot says of them.
  const past = visits.filter(
    (visit) => visit.start <= now && (isPlanned(visit) || visit.status === 'completed'),
  );
  return {
    id: row.id,
    name: row.name,
    note: row.note,
    from_kavo: row.customer_id !== null,
    visits: past.length,
    last_visit: past[0]?.start ?? null,
    next_visit: visits.findLast((visit) => visit.start > now && isPlanned(visit))?.start ?? null,
    last_service: past.find((visit) => visit.kind === 'kavo')?.service ?? null,
  };
}
