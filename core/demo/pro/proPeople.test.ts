import type { Booking, Review } from '@/core/api/records';
import { DAY_MS, HOUR_MS, toMs } from '@/core/domain/instants';
import { DEMO_IDS } from '../seed/demoAccounts';
import { DemoApi } from '../DemoApi';
import { DemoStore } from '../DemoStore';
import { iso } from '../store/rows';

const NOW = new Date('2026-05-04T09:30:00Z').getTime();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

function open() {
  const store = new DemoStore();
  const { pro } = new DemoApi(store, () => DEMO_IDS.professional);
  const [pending, accepted] = store.bookings;
  if (!pending || !accepted) throw new Error('The demo opens without bookings');
  const appointment = (start: number, label = 'Nadia') =>
    pro.addBlock({ start: iso(start), end: iso(start + HOUR_MS), kind: 'appointment', label });
  return { store, pro, pending, accepted, appointment };
}

const codeOf = (attempt: Promise<unknown>): Promise<string> =>
  attempt.then(
    () => 'done',
    (error: { code: string }) => error.code,
  );

describe('reviews', () => {
  const openReview = () => {
    const { store, pro } = open();
    const review = store.reviews.find((row) => row.professional_id === DEMO_IDS.professional);
    return { store, pro, review: review as Review };
  };

  it('tells the client of the first answer only, which can be changed for a week', async () => {
    const { store, pro, review } = openReview();
    const told = store.notifications.length;
    await pro.replyReview(review.id, `${'merci '.repeat(22)}\n`);
    expect(store.notifications[0]?.body).toMatch(/^.+ : « (merci ){20}… »$/);
    jest.setSystemTime(NOW + 7 * DAY_MS);
    expect(await pro.replyReview(review.id, 'Merci')).toMatchObject({
      pro_reply: 'Merci',
      pro_reply_edited_at: iso(),
    });
    expect(store.notifications).toHaveLength(told + 1);
    jest.setSystemTime(NOW + 7 * DAY_MS + 1);
    expect(await codeOf(pro.replyReview(review.id, 'Merci'))).toBe('REPLY_LOCKED');
  });

  it.each([
    [' \n ', 'VALIDATION'],
    ['a'.repeat(501), 'REPLY_TOO_LONG'],
    ['Appelez le 0612345678', 'CONTACT_BLOCKED'],
  ])('refuses “%s” as an answer', async (text, expected) => {
    const { pro, review } = openReview();
    expect(await codeOf(pro.replyReview(review.id, text))).toBe(expected);
    expect(review.pro_reply).toBeNull();
  });

  it('reports a review for a reason', async () => {
    const { store, pro, review } = openReview();
    expect(await codeOf(pro.reportReview('unknown', 'spam '))).toBe('REASON_REQUIRED');
    await pro.reportReview(review.id, ' Ce n’est pas mon client ');
    expect(review).toMatchObject({ status: 'reported', report_reason: 'Ce n’est pas mon client' });
    expect(store.notifications[0]?.title).toBe('Avis signalé');
    expect(await pro.listReviews()).toContainEqual(review);
    expect(await codeOf(pro.replyReview(review.id, 'Merci'))).toBe('REVIEW_NOT_FOUND');
  });
});

describe('team', () => {
  it('has 30 members at most, each with a name', async () => {
    const { pro } = open();
    expect(await codeOf(pro.saveTeamMember({ name: ' ' }))).toBe('INVALID_NAME');
    for (let i = 0; i < 30; i++) await pro.saveTeamMember({ name: `Nour ${i}`, active: i === 0 });
    expect(await codeOf(pro.saveTeamMember({ name: 'Samir' }))).toBe('TEAM_FULL');
    expect((await pro.listTeam()).filter((row) => row.is_active)).toHaveLength(1);
  });

  it('lets a member go only when nothing is planned with them', async () => {
    const { pro, accepted } = open();
    const { id } = await pro.saveTeamMember({ name: 'Nour' });
    await pro.assignTeamMember(accepted.id, id);
    const leave = () => codeOf(pro.saveTeamMember({ id, name: 'Nour', active: false }));
    expect(await leave()).toBe('TEAM_MEMBER_BUSY');
    jest.setSystemTime(toMs(accepted.scheduled_end));
    expect(await leave()).toBe('done');
    expect(await codeOf(pro.assignTeamMember(accepted.id, id))).toBe('NOT_FOUND');
  });

  it('plans one job at a time with each member', async () => {
    const { pro, pending, accepted, appointment } = open();
    const nour = await pro.saveTeamMember({ name: 'Nour' });
    await pro.saveTeamMember({ name: 'Samir' });
    const visit = await appointment(toMs(accepted.scheduled_start));
    await pro.assignTeamMember(accepted.id, nour.id);
    expect(await codeOf(pro.assignTeamMember(visit.id, nour.id))).toBe('SLOT_CONFLICT');
    Object.assign(pending, { scheduled_start: visit.starts_at, scheduled_end: visit.ends_at });
    expect(await codeOf(pro.assignTeamMember(pending.id, nour.id))).toBe('done');
  });

  it('closes the time for everyone only when nobody works then', async () => {
    const { pro, appointment } = open();
    const nour = await pro.saveTeamMember({ name: 'Nour' });
    await pro.saveTeamMember({ name: 'Samir' });
    const start = NOW + 10 * DAY_MS;
    const visit = await appointment(start);
    const pause = await pro.addBlock({
      start: iso(start),
      end: iso(start + HOUR_MS),
      kind: 'block',
      teamMemberId: nour.id,
    });
    expect(await codeOf(pro.assignTeamMember(pause.id, null))).toBe('SLOT_CONFLICT');
    await pro.deleteBlock(visit.id);
    expect(await codeOf(pro.assignTeamMember(pause.id, null))).toBe('done');
  });
});

describe('clients', () => {
  it('counts the visits that took place', async () => {
    const { store, pro, appointment } = open();
    const soon = await appointment(NOW + 10 * DAY_MS);
    const later = await appointment(NOW + 11 * DAY_MS);
    const nadia = async () => (await pro.listClients()).find((row) => row.name === 'Nadia');
    expect(await nadia()).toMatchObject({
      visits: 0,
      last_visit: null,
      next_visit: soon.starts_at,
    });
    jest.setSystemTime(toMs(later.starts_at));
    await pro.markNoShow(later.id, true);
    expect(await nadia()).toMatchObject({
      visits: 1,
      last_visit: soon.starts_at,
      next_visit: null,
    });
    const detail = await pro.getClient(soon.client_id ?? '');
    expect(detail?.history.map((row) => row.id)).toEqual([later.id, soon.id]);

    const client = (await pro.listClients()).find((row) => row.from_kavo);
    expect(client).toMatchObject({ visits: 4, last_service: store.bookings[1]?.service_name });
  });

  it('changes names of its own only, each once', async () => {
    const { store, pro, appointment } = open();
    const nadia = (await appointment(NOW + 10 * DAY_MS)).client_id ?? '';
    const salma = (await appointment(NOW + 11 * DAY_MS, 'Salma')).client_id ?? '';
    expect(await codeOf(pro.saveClient(salma, ' NADIA ', 'x'))).toBe('CLIENT_EXISTS');
    expect(await codeOf(pro.saveClient(salma, 'Salma', ' '.repeat(501)))).toBe('NOTES_TOO_LONG');
    expect(await pro.getClient(salma)).toMatchObject({ name: 'Salma', note: '' });

    const known = (await pro.listClients()).find((row) => row.from_kavo);
    await pro.saveClient(known?.id ?? '', 'Autre', ' Allergie ');
    expect(await pro.getClient(known?.id ?? '')).toMatchObject({
      name: known?.name,
      note: 'Allergie',
    });

    await pro.deleteClient(known?.id ?? '');
    await pro.deleteClient(nadia);
    expect(await pro.getClient(known?.id ?? '')).toMatchObject({ note: '' });
    expect([await pro.getClient(nadia), store.blocks[0]?.client_id]).toEqual([null, null]);
  });
});

describe('invitations to come back', () => {
  /** Only the completed visits of the demo's client are left. */
  const openQuiet = async () => {
    const { store, pro, appointment } = open();
    store.bookings = store.bookings.filter((row) => row.status === 'completed');
    const client = store.clients.find((row) => row.professional_id === DEMO_IDS.professional);
    return { store, pro, appointment, id: client?.id ?? '' };
  };

  it.each([
    ['once', {}, {}, 'done'],
    ['while a visit is planned', { status: 'accepted' }, {}, 'RELANCE_BOOKING_PENDING'],
    ['to who wants none', {}, { rebook_reminders: false }, 'RELANCE_NOT_ALLOWED'],
    ['to who has left', {}, { status: 'suspended' }, 'RELANCE_NOT_ALLOWED'],
  ] as const)('%s', async (_, booking, account, expected) => {
    const { store, pro, id } = await openQuiet();
    const [visit] = store.bookings as [Booking];
    Object.assign(visit, booking);
    Object.assign(store.profile(DEMO_IDS.customer) ?? {}, account);
    expect(await codeOf(pro.sendRelance(id, 'miss', ' À\nbientôt '))).toBe(expected);
    expect(store.relances).toHaveLength(expected === 'done' ? 1 : 0);
  });

  it('waits 30 days before the next, and counts the bookings that follow', async () => {
    const { store, pro, id, appointment } = await openQuiet();
    await pro.sendRelance(id, 'miss', ' À\nbientôt ');
    expect(store.notifications[0]?.body).toBe(
      'Ça fait un moment ! Réservez votre prochain rendez-vous en un geste. « À bientôt »',
    );
    expect(await codeOf(pro.sendRelance(id, 'next'))).toBe('RELANCE_TOO_SOON');
    expect(await pro.relanceStatus(id)).toEqual({
      can: false,
      reason: 'RELANCE_TOO_SOON',
      last_at: iso(NOW),
      next_at: iso(NOW + 30 * DAY_MS),
    });
    const [visit] = store.bookings as [Booking];
    visit.created_at = iso(NOW + 14 * DAY_MS + 1);
    expect(await pro.relanceStats()).toEqual({ sent: 1, booked: 0 });
    visit.created_at = iso(NOW + 14 * DAY_MS);
    expect(await pro.relanceStats()).toEqual({ sent: 1, booked: 1 });
    jest.setSystemTime(NOW + 30 * DAY_MS);
    expect(await codeOf(pro.sendRelance(id, 'next'))).toBe('done');

    const walkIn = await appointment(NOW + 40 * DAY_MS);
    expect(await codeOf(pro.sendRelance(walkIn.client_id ?? '', 'miss'))).toBe('RELANCE_NO_VISIT');
  });

  it('goes to 20 people a day at most', async () => {
    const { store, pro, id } = await openQuiet();
    const sent = { professional_id: DEMO_IDS.professional, template: 'miss', note: null } as const;
    for (let i = 0; i < 20; i++) {
      const to = { id: `${i}`, client_id: `${i}`, customer_id: `${i}` };
      store.relances.push({ ...sent, ...to, created_at: iso() });
    }
    expect(await codeOf(pro.sendRelance(id, 'miss'))).toBe('RELANCE_DAILY_LIMIT');
    expect(await codeOf(pro.sendRelance(id, 'miss', 'a'.repeat(161)))).toBe(
      'RELANCE_TEXT_TOO_LONG',
    );
    jest.setSystemTime(NOW + DAY_MS);
    expect(await codeOf(pro.sendRelance(id, 'miss'))).toBe('done');
  });
});
