import type { Booking, TeamMember } from '@/core/api/records';
import { demoId } from '@/core/domain/ids';
import { DAY_MS, HOUR_MS, toMs } from '@/core/domain/instants';
import { DEMO_IDS } from './seed/demoAccounts';
import { DemoStore } from './DemoStore';
import { iso } from './store/rows';

const NOW = new Date('2026-05-04T09:30:00Z');
const system = { id: null, role: 'system' } as const;

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

/** Another request for the time of the seeded pending one. */
function addRequest(store: DemoStore, fields: Partial<Booking> = {}): Booking {
  const [model] = store.bookings;
  const booking = { ...(model as Booking), id: `request-${store.bookings.length}`, ...fields };
  store.bookings.push(booking);
  return booking;
}

const addMember = (store: DemoStore, id: string): TeamMember => {
  const member = {
    id,
    professional_id: DEMO_IDS.professional,
    name: id,
    is_active: true,
    created_at: iso(),
  };
  store.team.push(member);
  return member;
};

it('opens on the same marketplace each time', () => {
  const store = new DemoStore();
  expect(DEMO_IDS.customer).toBe('92d9db50-37ca-4473-894b-41ca8d0eb4f5');
  expect([store.services, store.proServices, store.history, store.messages]).toMatchObject([
    { length: 58 },
    { length: 150 },
    { length: 28 },
    { length: 11 },
  ]);
  expect(store.professionals.map((row) => [row.rating_count, row.rating_avg])).toEqual([
    [4, 4.75],
    [4, 4.5],
    [4, 4.75],
    [3, 4],
    [3, 4.33],
    [3, 4.67],
    [0, 0],
    [0, 0],
    [4, 4.5],
    [3, 4.67],
    [4, 4.25],
  ]);
  expect(store.bookings.map((row) => row.total_cents / 100)).toEqual([
    200, 200, 200, 160, 200, 200, 75, 160, 120, 170, 95,
  ]);
  const prices = [
    [2, 'Coupe homme'],
    [2, 'Coupe femme'],
    [3, 'Fixation murale'],
    [4, 'Dépannage électrique'],
  ].map(([pro, name]) => {
    const service = store.services.find((row) => row.name === name);
    return store.proServices.find(
      (row) => row.professional_id === demoId(`pro:${pro}`) && row.service_id === service?.id,
    )?.price_cents;
  });
  expect(prices).toEqual([5500, 14000, 7000, 12500]);
});

it.each([
  ['2026-05-04T06:00:00Z', '2026-05-03T18:00:00.000Z'],
  ['2026-05-04T09:30:00Z', '2026-05-04T09:00:00.000Z'],
  ['2026-05-04T21:00:00Z', '2026-05-04T18:00:00.000Z'],
])('opened at %s, the job under way began at %s', (now, start) => {
  const running = new DemoStore(new Date(now)).bookings.find((row) => row.status === 'in_progress');
  expect(running?.scheduled_start).toBe(start);
});

it('never gives one team member two jobs at a time', () => {
  const store = new DemoStore();
  addMember(store, 'nour');
  addMember(store, 'samir');
  const first = addRequest(store, { team_member_id: 'nour' });
  const second = addRequest(store, { team_member_id: 'nour' });
  const third = addRequest(store, { team_member_id: 'samir' });

  store.setStatus(first.id, 'accepted', system);
  expect(() => store.setStatus(second.id, 'accepted', system)).toThrow('SLOT_CONFLICT');
  expect(second.status).toBe('pending');
  expect(store.setStatus(third.id, 'accepted', system).status).toBe('accepted');
});

it('still starts accepted jobs when the team has shrunk since', () => {
  const store = new DemoStore();
  addMember(store, 'nour');
  const samir = addMember(store, 'samir');
  const jobs = [addRequest(store), addRequest(store)];
  for (const { id } of jobs) store.setStatus(id, 'accepted', system);
  samir.is_active = false;
  for (const { id } of jobs) {
    expect(store.setStatus(id, 'in_progress', system).status).toBe('in_progress');
  }
});

it('gives an accepted booking to the member with the fewest that day', () => {
  const store = new DemoStore();
  store.teamChoice.add(DEMO_IDS.professional);
  addMember(store, 'nour');
  addMember(store, 'samir');
  const request = addRequest(store);
  const later = iso(toMs(request.scheduled_end) + HOUR_MS);
  const earlier = { status: 'accepted', team_member_id: 'nour' } as const;
  addRequest(store, {
    ...earlier,
    scheduled_start: later,
    scheduled_end: iso(toMs(later) + HOUR_MS),
  });
  expect(store.setStatus(request.id, 'accepted', system).team_member_id).toBe('samir');
});

it('expires unanswered requests once, and tells their client', () => {
  const store = new DemoStore();
  jest.setSystemTime(NOW.getTime() + 2 * DAY_MS);
  expect([store.expireDue(), store.expireDue()]).toEqual([2, 0]);
  expect(store.bookings[0]?.status).toBe('expired');
  expect(store.paymentOf(store.bookings[0]?.id ?? '')?.status).toBe('void');
  expect(store.notifications[0]).toMatchObject({
    user_id: DEMO_IDS.customer,
    title: 'Demande expirée',
  });
});

it.each([
  [29, 0],
  [30, 1],
  [43, 1],
  [44, 0],
])('%i days after a visit to repeat after 30, reminders sent: %i', (days, sent) => {
  const store = new DemoStore();
  const done = store.bookings.find((row) => row.status === 'completed');
  store.bookings = store.bookings.filter((row) => row === done);
  const offer = store.proServices.find(
    (row) => row.professional_id === done?.professional_id && row.service_id === done.service_id,
  );
  if (offer) offer.rebook_after_days = 30;
  const now = NOW.getTime() + days * DAY_MS;
  expect([store.sendRebookReminders(now), store.sendRebookReminders(now)]).toEqual([sent, 0]);
});

it('finds bookings by professional while tables change', () => {
  const store = new DemoStore();
  const count = () => store.bookingsOfPro(DEMO_IDS.salon).length;
  expect(count()).toBe(2);
  const added = addRequest(store, { professional_id: DEMO_IDS.salon });
  expect(count()).toBe(3);
  added.professional_id = DEMO_IDS.professional;
  store.reindex();
  expect(count()).toBe(2);
  store.bookings = [];
  expect(count()).toBe(0);
});
