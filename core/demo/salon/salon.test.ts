/*
 * Exercises the salon side of the demo API: invitations, what members may read, absences, loyalty,
 * offers by message, visit notes and the sample client. `openSalon` signs in as an approved salon,
 * and `openWithMember` goes on through invitation, request and approval to a salon with one
 * member. `as` decides whose rights the next call has, so its place between calls is part of each
 * test. The clock stands at NOW, from which expiry and finished visits are measured.
 */
import { DAY_MS, HOUR_MS } from '@/core/domain/instants';
import { DEMO_IDS } from '../seed/demoAccounts';
import { iso } from '../store/rows';
import { seedSalonShowcase } from '../seed/seedSalonShowcase';
import { NOW, openDemo } from '../openDemo.fixture';

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const { customer, professional } = DEMO_IDS;

function openSalon() {
  const demo = openDemo();
  const salon = demo.store.professionals.find(
    (row) => row.kind === 'salon' && row.status === 'approved',
  );
  if (!salon) throw new Error('The demo opens without a salon');
  demo.as(salon.id);
  return { ...demo, salonId: salon.id };
}

/** `professional` works at the salon, which lets them read the clients they serve. */
async function openWithMember() {
  // The account changes with the steps: the salon invites, the professional joins, and the salon
  // decides. The function ends signed in as the salon.
  const demo = openSalon();
  const { api, store, as, salonId } = demo;
  const { code } = await api.salon.invite();
  as(professional);
  await api.salon.join(code);
  as(salonId);
  const [request] = (await api.salon.workspace(salonId)).requests;
  await api.salon.decide(request?.id ?? '', true);
  const [member] = (await api.salon.workspace(salonId)).members;
  if (!member) throw new Error('Nobody joined');
  const rest = { specialty: '', order: 0, hours: null, services: [] };
  // The `clients` setting is what opens the salon's client list to the member.
  await api.salon.settings(member.id, { ...rest, clients: true });
  const client = (name: string) => store.clientForName(salonId, name) ?? '';
  // Adds a one-hour appointment of this member that ended the given time ago. Passing a time as
  // the last argument marks the client as absent.
  const visit = (clientId: string, endedAgoMs: number, no_show_at: string | null = null) =>
    store.blocks.push({
      id: `visit-${store.blocks.length}`,
      professional_id: salonId,
      client_id: clientId,
      team_member_id: member.id,
      starts_at: iso(NOW.getTime() - endedAgoMs - HOUR_MS),
      ends_at: iso(NOW.getTime() - endedAgoMs),
      kind: 'appointment',
      label: '',
      created_at: iso(),
      no_show_at,
    });
  return { ...demo, memberId: member.id, client, visit };
}

it('takes an invitation typed with blanks for seven days, from others only, once each', async () => {
  const { api, as, store, salonId } = openSalon();
  const { code } = await api.salon.invite();
  // The salon cannot join itself with its own code.
  expect(await api.salon.join(code)).toEqual({ error: 'INVITE_INVALID' });

  as(professional);
  // Lowercase groups of three joined by blanks and dashes, as in 'abc - def' for 'ABCDEF', show
  // that case and separators are ignored.
  const typed = (code.toLowerCase().match(/.{3}/g) ?? []).join(' - ');
  expect(await api.salon.join(typed)).toEqual({ status: 'pending' });
  expect(await api.salon.memberships()).toMatchObject([{ salon_id: salonId, status: 'pending' }]);
  as(salonId);
  await api.salon.decide(store.salon.requests[0]?.id ?? '', false);
  as(professional);
  // Using the code again after a refusal returns the old answer and opens no new request.
  expect(await api.salon.join(code)).toEqual({ status: 'rejected' });

  // Exactly seven days later the code is already refused. Another account tries it, because the
  // professional's earlier request could answer in place of the expiry.
  jest.setSystemTime(NOW.getTime() + 7 * DAY_MS);
  as(customer);
  expect(await api.salon.join(code)).toEqual({ error: 'INVITE_INVALID' });
});

it('shows members the clients they served and nobody else’s', async () => {
  const { api, as, salonId, client, visit, memberId } = await openWithMember();
  const served = client('Nora');
  const other = client('Hind');
  // One finished visit is what makes this client readable to the member. The other client has
  // none.
  visit(served, HOUR_MS);

  as(professional);
  expect(await api.salon.clients(salonId)).toMatchObject([{ id: served, name: 'Nora' }]);
  // A client the member has not served looks the same as one that does not exist.
  await expect(api.salon.client(other)).rejects.toMatchObject({ code: 'NOT_FOUND' });
  const edit = { name: 'X', note: '', color: 'blue', tags: [], preferred: null };
  // Having served a client allows reading but not editing, and the error differs because this
  // client is already visible to the member.
  await expect(api.salon.saveClient(served, edit)).rejects.toMatchObject({ code: 'FORBIDDEN' });

  await api.salon.leave(memberId);
  // Past visits give no access once the membership has ended.
  expect(await api.salon.clients(salonId)).toEqual([]);
});

it('keeps an absence only when it ends after it began', async () => {
  const { api, memberId, store } = await openWithMember();
  const [at, later] = [iso(NOW.getTime() + DAY_MS), iso(NOW.getTime() + DAY_MS + HOUR_MS)];
  // The ends tried are equal to the start, before it, and not a date at all.
  for (const end of [at, iso(NOW), 'never']) {
    await expect(api.salon.absence(memberId, at, end)).rejects.toMatchObject({
      code: 'INVALID_BLOCK',
    });
  }
  await api.salon.absence(memberId, at, later);
  // Matching the whole array also proves that the three refused absences left no block.
  expect(store.blocks).toMatchObject([{ starts_at: at, ends_at: later, team_member_id: memberId }]);
});

it('gives a reward per full card; a client who stayed away earns no stamp', async () => {
  const { api, salonId, client, visit } = await openWithMember();
  const id = client('Nora');
  // Two stamps fill the card.
  await api.salon.loyalty(salonId, 2, 'Un brushing', true);
  visit(id, DAY_MS);
  // The client stayed away, so after two appointments the card holds one stamp and the reward is
  // refused. The third appointment brings the second stamp, which pays for exactly one reward.
  visit(id, 2 * DAY_MS, iso());
  await expect(api.salon.redeem(id)).rejects.toMatchObject({ code: 'REWARD_NOT_READY' });
  visit(id, 3 * DAY_MS);
  await api.salon.redeem(id);
  await expect(api.salon.redeem(id)).rejects.toMatchObject({ code: 'REWARD_NOT_READY' });
});

it('sends offers only to clients who agreed to them', async () => {
  const { api, as, store, salonId } = openSalon();
  // Only a client linked to an account can give consent and receive the notification.
  const card = store.clients.find((row) => row.professional_id === salonId && row.customer_id);
  if (!card?.customer_id) throw new Error('The salon has no client with an account');
  const offer = () => api.salon.offer(card.id, 'Appelez le 06 12 34 56 78');
  await expect(offer()).rejects.toMatchObject({ code: 'CONSENT_REQUIRED' });

  as(card.customer_id);
  // The client has to agree from their own account; the salon cannot do it for them.
  await api.salon.preferences(card.id, true, null, null);
  as(salonId);
  await offer();
  // The phone number in the text is masked before the message reaches the client.
  expect(store.notifications[0]).toMatchObject({
    user_id: card.customer_id,
    type: 'salon_marketing',
    body: 'Appelez le •••',
  });
});

it('keeps what a visit said before each correction, in its place', async () => {
  const { api, client } = await openWithMember();
  const id = client('Nora');
  const visit = { client: id, date: '2026-05-01', formula: '', products: '', member: null };
  // Without an id a new visit is written; with one, the existing visit is corrected.
  const write = (service: string, visitId?: string) =>
    api.salon.saveVisit({ ...visit, id: visitId, service, note: '', returnOn: null });
  const first = (await write('Coupe')) as string;
  await write('Barbe');
  await write('Coupe courte', first);
  await write('Coupe longue', first);
  // New visits go first, so 'Barbe' precedes the older one. Two corrections do not move that one,
  // and its versions run from the latest former text back to the original.
  expect((await api.salon.client(id)).visits).toMatchObject([
    { prestation: 'Barbe', versions: [] },
    {
      prestation: 'Coupe longue',
      versions: [{ prestation: 'Coupe courte' }, { prestation: 'Coupe' }],
    },
  ]);
});

it('keeps a client’s number when another client is deleted', async () => {
  const { api, client } = await openWithMember();
  const first = client('Nora');
  const second = client('Hind');
  // The number is read before the deletion. One derived from a client's position in the list would
  // change when an earlier client goes.
  const { client_number } = await api.salon.client(second);
  await api.pro.deleteClient(first);
  expect((await api.salon.client(second)).client_number).toBe(client_number);
});

it('fills a salon with one sample client, once', async () => {
  const { api, store, salonId } = openSalon();
  await seedSalonShowcase(store, salonId);
  const clients = await api.salon.clients(salonId);
  expect(clients).toContainEqual(
    expect.objectContaining({ client_number: 1042, tags: ['Habitué'], return_on: '2026-12-10' }),
  );
  // The second run must find the sample client in place and add nothing, so the two lists are
  // equal.
  await seedSalonShowcase(store, salonId);
  expect(await api.salon.clients(salonId)).toEqual(clients);
});
