/*
 * Keeps a salon's notes on its clients: colour, tags, visits, and the consents and preferences the
 * clients give. Basic fields stay on the client row, while the rest lies in the maps and sets of
 * `store.salon`, keyed by client id. Salon calls pass through `ownClient` or `readableClient`
 * before they write, and calls by the client pass through `myCardId`. `saveVisit` either adds a
 * visit or corrects one, keeping the former text through `correctionOf`.
 */
import type { SalonClientsApi } from '@/core/api/contract';
import type { SalonVisit } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { fail } from '../store/fail';
import { iso } from '../store/rows';
import type { DemoFrame } from '../frame';
import {
  canReadClient,
  ownClient,
  readableClient,
  salonClientRecord,
} from '../rules/salonClientRecords';

/**
 * A client may have exactly this many tags; one more is refused. The two lengths below work the
 * same way, counted in characters.
 */
const MAX_TAGS = 8;
const MAX_TAG = 32;
const MAX_NOTE = 500;

/** What a salon notes of its clients, and what they allow it. */
export function demoSalonClients({ store, user, currentUserId }: DemoFrame): SalonClientsApi {
  const { salon } = store;

  /** A row that belongs to the account as the client. */
  const myCardId = (cardId: string): string => {
    const userId = user().id;
    const isMine = store.clients.some((row) => row.id === cardId && row.customer_id === userId);
    return isMine ? cardId : fail('NOT_FOUND');
  };

  return {
    clients: async (salonId) => {
      // A missing or inactive reader gets an empty list here, not an error.
      const reader = store.profile(currentUserId());
      if (reader?.status !== 'active') return [];
      return store.clients
        .filter((row) => row.professional_id === salonId && canReadClient(store, reader.id, row))
        .map((row) => salonClientRecord(store, row));
    },

    client: async (id) => salonClientRecord(store, readableClient(store, user().id, id)),

    saveClient: async (id, { name, note, color, tags, preferred }) => {
      const row = ownClient(store, user().id, id);
      // Lengths are measured on the text as typed, before contacts in it are masked.
      const isTooLong = tags.some((tag) => tag.length > MAX_TAG) || note.length > MAX_NOTE;
      if (tags.length > MAX_TAGS || isTooLong) fail('VALIDATION');
      // An account's own name stays.
      if (row.customer_id === null) row.name = name;
      row.note = maskContacts(note);
      // Spreading the existing details first keeps the visits and return date, which this form
      // does not send.
      salon.clients.set(id, {
        ...salon.clients.get(id),
        color,
        tags: tags.map(maskContacts),
        preferred_member_id: preferred,
      });
    },

    saveVisit: async (input) => {
      // Reading rights are enough to write a visit, so a member who served the client can note it,
      // though `saveClient` refuses them.
      readableClient(store, user().id, input.client);
      const details = salon.clients.get(input.client);
      const visits = details?.visits ?? [];
      const content = {
        prestation: input.service,
        formula: maskContacts(input.formula),
        products: maskContacts(input.products),
        note: maskContacts(input.note),
        return_on: input.returnOn,
      };
      // For a new visit the input has no id, so nothing matches. An id that matches nothing is
      // refused on the next line, before anything is written.
      const former = visits.find(({ id }) => id === input.id);
      if (input.id && !former) fail('NOT_FOUND');
      // The new content is spread after the former visit and so replaces its text, while the id
      // and author remain. The booking is kept when the input names none.
      const visit: SalonVisit = {
        ...(former
          ? correctionOf(former, salon.visitsWritten.get(former.id) ?? iso(), user().first_name)
          : { id: uuid(), author_name: user().first_name, versions: [] }),
        ...content,
        visited_at: input.date,
        member_id: input.member,
        booking_id: input.booking ?? former?.booking_id ?? null,
      };
      // A correction takes the old visit's place in the list and a new visit goes to the front.
      // The client's return date follows the last save, including a save with null, which clears
      // it.
      salon.clients.set(input.client, {
        ...details,
        visits: former ? visits.map((row) => (row === former ? visit : row)) : [visit, ...visits],
        return_on: input.returnOn,
      });
      // The time of first writing is kept apart from the visit, because `visited_at` is the day of
      // the visit. The first correction needs it to date the original text.
      if (!former) salon.visitsWritten.set(visit.id, iso());
      return visit.id;
    },

    // Ownership is checked before either change, so a salon cannot consent for its client.
    consent: async (cardId, grant) => {
      const id = myCardId(cardId);
      if (grant) salon.consents.add(id);
      else salon.consents.delete(id);
    },

    preferences: async (cardId, marketing, birthday_month, birthday_day) =>
      void salon.preferences.set(myCardId(cardId), { marketing, birthday_month, birthday_day }),

    // The demo keeps no photos of clients and looks for no doubles.
    duplicates: async () => [],
    mergeClients: async () => {},
    mediaUrl: async () => '',
    uploadMedia: async () => fail('NOT_CONFIGURED'),
    // The figures are the same for any period; only the number of days is passed back.
    stats: async (days) => ({ ...exampleStats(), days }),
  };
}

/** A visit about to be corrected: what it said so far becomes its newest version. */
function correctionOf(former: SalonVisit, writtenAt: string, corrector: string) {
  // After 'Coupe' is corrected to 'Coupe courte' and then 'Coupe longue', the versions are 'Coupe
  // courte', 'Coupe'. Each carries the author and time of its own writing: the last corrector if
  // there was one, otherwise the first author and `writtenAt`.
  const { prestation, formula, products, note, return_on } = former;
  return {
    ...former,
    updated_by_name: corrector,
    updated_at: iso(),
    versions: [
      {
        written_at: former.updated_at ?? writtenAt,
        written_by: former.updated_by_name ?? former.author_name,
        prestation,
        formula,
        products,
        note,
        return_on,
      },
      ...(former.versions ?? []),
    ],
  };
}

/** Invented figures, so that the page has something to show. */
const exampleStats = () => ({
  visits: 42,
  revenue_cents: 1_260_000,
  clients_seen: 31,
  new_clients: 9,
  returning_clients: 22,
  return_pct: 71,
  previous_clients: 28,
  retention_pct: 64,
  inactive_clients: 12,
  avg_gap_days: 34,
  kavo_booked: 25,
  cancelled: 2,
  no_show: 1,
  cancel_pct: 8,
  no_show_pct: 4,
  services: [
    { name: 'Brushing', count: 14, amount_cents: 280_000 },
    { name: 'Coloration', count: 8, amount_cents: 480_000 },
  ],
  members: [
    {
      id: 'demo-member',
      name: 'Nadia',
      visits: 24,
      amount_cents: 720_000,
      clients: 18,
      return_pct: 72,
      booked: 14,
      cancelled: 1,
      no_show: 0,
    },
  ],
});
