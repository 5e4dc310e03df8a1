/*
 * Gives a salon a sample client with a past appointment, a preferred team member, a note and a
 * recorded visit. Client and member are found or made first, because the later rows refer to their
 * ids. Some rows are written straight to the store, while the rest go through the salon's own
 * calls, awaited one after the other.
 */
import { uuid } from '@/core/domain/ids';
import type { DemoStore } from '../DemoStore';
import type { ClientRow } from '../store/rowTypes';
import { createDemoFrame } from '../frame';
import { demoSalon } from '../salon/salon';
import { addTeamMember } from '../rules/members';
import { iso } from '../store/rows';

const CLIENT = 'Salma B.';
const MEMBER = 'Younes';
const NOTE = 'Préfère une coupe aux ciseaux. Garder de la longueur au-dessus.';

/** Gives a salon one client's record to look at. Once given, it stays as it is. */
export async function seedSalonShowcase(store: DemoStore, salonId: string): Promise<void> {
  const client = sampleClient(store, salonId);
  // The client's salon record marks the work as done; leaving here keeps later changes to it.
  if (store.salon.clients.has(client.id)) return;
  const member = sampleMember(store, salonId);
  // Checked separately, so that an appointment already there for this client isn't doubled.
  if (!store.blocks.some((row) => row.client_id === client.id)) {
    store.blocks.push({
      id: uuid(),
      professional_id: salonId,
      client_id: client.id,
      team_member_id: member.id,
      starts_at: '2026-11-10T09:00:00Z',
      ends_at: '2026-11-10T10:00:00Z',
      kind: 'appointment',
      label: CLIENT,
      created_at: iso(),
    });
  }
  store.teamChoice.add(salonId);

  // The frame answers with this salon's id, so the calls below act as that salon.
  const salon = demoSalon(createDemoFrame(store, () => salonId));
  await salon.saveClient(client.id, {
    name: CLIENT,
    note: NOTE,
    color: 'blue',
    tags: ['Habitué'],
    preferred: member.id,
  });
  // `set` replaces the whole record, so what is there after saveClient is spread in first. The
  // last visit equals the end of the appointment above.
  store.salon.clients.set(client.id, {
    ...store.salon.clients.get(client.id),
    client_number: 1042,
    last_visit: '2026-11-10T10:00:00Z',
  });
  await salon.settings(member.id, {
    specialty: 'Coupes aux ciseaux · Dégradés · Barbe',
    order: 0,
    clients: true,
    hours: null,
    services: [],
  });
  await salon.saveVisit({
    client: client.id,
    date: '2026-11-10',
    service: 'Coupe et coloration',
    formula: 'Exemple fictif : 6.1 + 7.0, proportions 1:1',
    products: 'Exemple de produit professionnel',
    note: 'Résultat naturel, longueur conservée sur le dessus.',
    returnOn: '2026-12-10',
    member: member.id,
  });
}

/**
 * `clientForName` yields an id, not a row; the throw guards the rule that such an id has a row in
 * `clients`.
 */
function sampleClient(store: DemoStore, salonId: string): ClientRow {
  const id = store.clientForName(salonId, CLIENT);
  const row = store.clients.find((client) => client.id === id);
  if (!row) throw new Error('A client with a name always has a row');
  return row;
}

/**
 * A member of that name in this salon is reused, so a repeated call doesn't add a second one.
 */
function sampleMember(store: DemoStore, salonId: string) {
  const known = store.team.find((row) => row.professional_id === salonId && row.name === MEMBER);
  return known ?? addTeamMember(store, salonId, MEMBER);
}
