/*
 * Follows urgent requests through the demo API, from the customer's call to acceptance, refusal,
 * expiry and cancellation. Each test opens its own demo, switches accounts with as(), and edits
 * the store directly to set up an agenda or a block. The clock is faked before the demo opens, so
 * starts and deadlines can be compared as exact strings.
 */
import { MINUTE_MS, toMs } from '@/core/domain/instants';
import { DEMO_IDS } from '../seed/demoAccounts';
import { NOW, openDemo } from '../openDemo.fixture';

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

/**
 * The returned call() asks for the first service that the demo professional offers, so that this
 * professional can take the request.
 */
function open() {
  const demo = openDemo();
  const serviceId = demo.offersOf(DEMO_IDS.professional)[0]?.service_id ?? '';
  const call = (notes?: string) =>
    demo.api.customer.createUrgentRequest(serviceId, demo.homeId, notes);
  return { ...demo, serviceId, call };
}

it('gives the job to the first who accepts', async () => {
  // Off the half-hour on purpose: the expected start then shows both the lead time and the
  // rounding.
  jest.setSystemTime(new Date('2026-05-04T10:07:00Z'));
  const { api, as, call, store } = open();
  const request = await call('Fuite ! 06 12 34 56 78');
  expect(store.notifications[0]?.body).toMatch(
    / — le premier professionnel qui accepte obtient la mission\.$/,
  );
  await expect(call()).rejects.toMatchObject({ code: 'URGENT_ALREADY_OPEN' });

  as(DEMO_IDS.professional);
  const running = store.bookings[2];
  // Occupies the agenda until 11:10. The first candidate, 11:00, is therefore refused and the
  // booking has to start at 11:30.
  if (running) running.scheduled_end = '2026-05-04T11:10:00.000Z';
  // Read before acceptance, because the total of the booking is compared with the price and travel
  // fee listed here.
  const [offered] = await api.pro.listUrgentRequests();
  const booking = await api.pro.acceptUrgentRequest(request.id);
  expect(booking).toMatchObject({
    status: 'accepted',
    scheduled_start: '2026-05-04T11:30:00.000Z',
    expires_at: '2026-05-04T10:17:00.000Z',
    customer_notes: 'Fuite ! •••',
    total_cents: (offered?.price_cents ?? 0) + (offered?.travel_fee_cents ?? 0),
  });
  // Even the professional who took the request gets this answer the second time.
  await expect(api.pro.acceptUrgentRequest(request.id)).rejects.toMatchObject({
    code: 'URGENT_ALREADY_TAKEN',
  });

  as(DEMO_IDS.customer);
  expect(await api.customer.getUrgentRequest(request.id)).toMatchObject({
    status: 'taken',
    booking_id: booking.id,
  });
  // The first note comes from addBooking, the second from the move to accepted.
  const bundle = await api.customer.getBooking(booking.id);
  expect(bundle?.history.map((row) => row.note)).toEqual([
    'Urgence',
    'Urgence acceptée par le premier professionnel disponible',
  ]);
});

it('leaves the request open when the agenda is full', async () => {
  const { api, as, call, store } = open();
  const request = await call();
  const count = store.bookings.length;
  as(DEMO_IDS.professional);
  const running = store.bookings[2];
  // Runs past every start that the search tries, so no candidate is free.
  if (running) running.scheduled_end = '2026-05-05T09:00:00.000Z';
  await expect(api.pro.acceptUrgentRequest(request.id)).rejects.toMatchObject({
    code: 'SLOT_CONFLICT',
  });
  // The refusal must leave no trace: no booking added, and the request still there for others.
  expect([store.bookings.length, store.urgents[0]?.status]).toEqual([count, 'open']);
});

it('is over after its time, and free for another call', async () => {
  const { api, call } = open();
  const request = await call();
  // Twenty minutes after its creation the request can no longer be cancelled, and it does not stop
  // the customer from making a new one.
  jest.setSystemTime(toMs(request.created_at) + 20 * MINUTE_MS);
  await expect(api.customer.cancelUrgentRequest(request.id)).rejects.toMatchObject({
    code: 'URGENT_CLOSED',
  });
  const next = await call();
  expect((await api.customer.cancelUrgentRequest(next.id)).status).toBe('cancelled');
});

it('never calls someone whom the client blocked', async () => {
  const { api, as, call, store } = open();
  const before = (await call()).notified_count;
  // Clears the first request, as a second call would otherwise fail with URGENT_ALREADY_OPEN.
  store.urgents = [];
  store.userBlocks.push({ blocker_id: DEMO_IDS.customer, blocked_id: DEMO_IDS.professional });
  // Turns a refusal into a value, because the outcome depends on the seed: with 3 notified before,
  // 2 are expected now; with only 1, the call itself is refused.
  const request = await call().catch((error: { code: string }) => error);
  expect(request).toMatchObject(
    before > 1 ? { notified_count: before - 1 } : { code: 'NO_PRO_AVAILABLE' },
  );
  as(DEMO_IDS.professional);
  expect(await api.pro.listUrgentRequests()).toEqual([]);
});
