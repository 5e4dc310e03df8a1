/*
 * Tests a client's bookings in the demo, from free slots and quotes to creation, refusal,
 * cancelling, promotion codes and addresses. Each test calls open(), which gives it a demo and a
 * request builder with usable defaults, so a test names only the fields it changes. written()
 * counts rows, which shows that a refused or repeated request has added nothing. The clock is
 * frozen at NOW, since slots, answer deadlines and the hourly limit all depend on the current
 * time.
 */
import type { CreateBookingInput, Promotion } from '@/core/api/records';
import { HOUR_MS } from '@/core/domain/instants';
import { DEMO_IDS } from '../seed/demoAccounts';
import { NOW, openDemo } from '../openDemo.fixture';

beforeEach(() => jest.useFakeTimers({ now: NOW }));
// Without this the frozen clock would stay in place after the test.
afterEach(() => jest.useRealTimers());

/**
 * In UTC; the French texts show this instant as 14h00.
 */
const START = '2026-05-06T13:00:00.000Z';

function open() {
  const demo = openDemo();
  const offer = demo.offersOf(DEMO_IDS.professional)[0];
  if (!offer) throw new Error('The professional offers nothing');
  // The requestId is the same unless a test overrides it, so two calls with the defaults count as
  // one request sent twice.
  const request = (fields: Partial<CreateBookingInput> = {}): CreateBookingInput => ({
    requestId: 'request',
    offerId: offer.id,
    addressId: demo.homeId,
    start: START,
    quantity: 1,
    ...fields,
  });
  // These are row counts only: an added row shows, a changed field in an existing row does not.
  const written = () => {
    const { bookings, history, payments, notifications, redemptions } = demo.store;
    return [bookings, history, payments, notifications, redemptions].map((rows) => rows.length);
  };
  return { ...demo, offer, request, written, customer: demo.api.customer };
}

it('takes a request from the free slots to the client’s list', async () => {
  const { customer, offer, request, store } = open();
  const free = await customer.getAvailableSlots(offer.id, '2026-05-06', 1);
  expect(free.map((slot) => slot.slot_start)).toContain(START);
  const quoted = await customer.quoteBooking(request());
  // The client's quote must not carry the commission.
  expect(quoted).not.toHaveProperty('commission_cents');

  const booking = await customer.createBooking(request({ notes: ' Fuite sous l’évier ' }));
  // The notes come back trimmed and the end is the start plus the quoted duration. The expiry of
  // 09:30 UTC is the same instant as the 10h30 in the notification below.
  expect(booking).toMatchObject({
    status: 'pending',
    reference: expect.stringMatching(/^[0-9A-F]{8}$/),
    total_cents: quoted.total_cents,
    scheduled_end: new Date(Date.parse(START) + quoted.duration_minutes * 60_000).toISOString(),
    expires_at: '2026-05-05T09:30:00.000Z',
    customer_notes: 'Fuite sous l’évier',
  });
  // The newest notification stands first in the store.
  expect(store.notifications[0]).toMatchObject({
    user_id: DEMO_IDS.professional,
    title: 'Nouvelle demande de réservation',
    body: `${booking.service_name} — 06/05/2026 à 14h00 — ${booking.zone_name} — réponse avant le 05/05/2026 à 10h30`,
  });

  const page = await customer.listBookingsPage({ active: true, offset: 0, limit: 50 });
  expect(page.rows.map((row) => row.id)).toContain(booking.id);
  const bundle = await customer.getBooking(booking.id);
  expect(bundle?.history).toMatchObject([{ from_status: null, to_status: 'pending' }]);
  // The client gets the public form of the professional, without the coordinates of their base.
  expect(bundle?.professional).not.toHaveProperty('base_latitude');
});

it('books once however often the request is sent, whatever has changed', async () => {
  const { as, customer, request, store, written } = open();
  const first = await customer.createBooking(request());
  await customer.cancelBooking(first.id);
  // From here each setting reads 0, the start is no date and the notes hold a phone number, so a
  // new request could not pass. The repeat must therefore be recognised by its requestId before
  // those checks run.
  store.setting = () => 0;
  const before = written();
  const again = await customer.createBooking(request({ start: 'no time', notes: '0612345678' }));
  expect(again).toMatchObject({ id: first.id, status: 'cancelled' });
  expect(written()).toEqual(before);

  // Changing the returned booking must not reach the row in the store.
  again.status = 'completed';
  expect(store.booking(first.id)?.status).toBe('cancelled');
  // The role is checked even for a known requestId: a professional's account does not get the
  // booking back.
  as(DEMO_IDS.homePro);
  await expect(customer.createBooking(request())).rejects.toMatchObject({ code: 'CUSTOMER_ONLY' });
});

type Demo = ReturnType<typeof open>;

/**
 * For the cases in which the fields alone bring about the refusal.
 */
const asIs = () => {};

// Some cases break two rules at once and so fix the order of the checks. A phone number with
// quantity 0 must give CONTACT_BLOCKED, 1001 letters at the limit of open requests must give
// TOO_MANY_PENDING_BOOKINGS, and an empty start with a blocked client must give USER_BLOCKED. The
// 1001 spaces show that the length of the notes is measured before trimming.
it.each<[code: string, fields: Partial<CreateBookingInput>, arrange: (demo: Demo) => void]>([
  ['CONTACT_BLOCKED', { notes: 'Appelez le 06 12 34 56 78', quantity: 0 }, asIs],
  [
    'TOO_MANY_PENDING_BOOKINGS', // Two requests are open.
    { notes: 'é'.repeat(1001) },
    ({ store }) => (store.setting = () => 2),
  ],
  ['NOTES_TOO_LONG', { notes: ' '.repeat(1001) }, asIs],
  ['TOO_MANY_PHOTOS', { photoPaths: ['1', '2', '3', '4', '5', '6'] }, asIs],
  ['PROMOTIONS_DISABLED', { promoCode: 'BIENVENUE' }, asIs],
  ['ADDRESS_NOT_FOUND', { addressId: null }, asIs],
  [
    'USER_BLOCKED',
    { start: '' },
    ({ store }) =>
      store.userBlocks.push({ blocker_id: DEMO_IDS.professional, blocked_id: DEMO_IDS.customer }),
  ],
  ['OFFER_OUT_OF_RANGE', { offerSubtotalCents: 12_050 }, asIs],
  ['SLOT_REQUIRED', { start: '' }, asIs],
  ['SLOT_UNAVAILABLE', { start: '2026-05-06T13:10:00Z' }, asIs],
  ['SLOT_TOO_SOON', { start: '2026-05-04T09:00:00Z' }, asIs],
  [
    'SLOT_UNAVAILABLE', // Too soon for the professional, not for the platform.
    { start: '2026-05-04T12:00:00Z' },
    ({ store }) =>
      Object.assign(store.professional(DEMO_IDS.professional) ?? {}, { min_lead_minutes: 180 }),
  ],
  ['TEAM_MEMBER_NOT_FOUND', { teamMemberId: 'nour' }, asIs],
])('refuses with %s and writes nothing', async (code, fields, arrange) => {
  const demo = open();
  arrange(demo);
  // Counted after arrange, so that only what createBooking writes could make a difference.
  const before = demo.written();
  await expect(demo.customer.createBooking(demo.request(fields))).rejects.toMatchObject({ code });
  expect(demo.written()).toEqual(before);
});

it('takes ten requests an hour', async () => {
  const { customer, request, store } = open();
  // Moves the bookings already in the demo out of the last hour, so that only those made below
  // count towards the limit.
  for (const row of store.bookings)
    row.created_at = new Date(NOW.getTime() - HOUR_MS).toISOString();
  for (let i = 0; i < 10; i++) {
    const { id } = await customer.createBooking(request({ requestId: `${i}` }));
    // Cancelling keeps the limit on open requests out of play, and shows that cancelled requests
    // still count towards the ten.
    await customer.cancelBooking(id);
  }
  // The default requestId has not been used in this test, so this is an eleventh request and not a
  // repeat.
  await expect(customer.createBooking(request())).rejects.toMatchObject({ code: 'RATE_LIMITED' });
});

it('books at the price the client offers', async () => {
  const { customer, request, store } = open();
  const { subtotal_cents: listed, travel_fee_cents } = await customer.quoteBooking(request());
  // The lowest offer is 80 % of the listed price, rounded up here to a whole dirham. A listed
  // 15050 gives 12040 and so 12100; one dirham less, 12000, is below the limit and must be
  // refused.
  const offered = Math.ceil((listed * 0.8) / 100) * 100;
  await expect(
    customer.createBooking(request({ offerSubtotalCents: offered - 100 })),
  ).rejects.toMatchObject({ code: 'OFFER_OUT_OF_RANGE' });
  const booking = await customer.createBooking(request({ offerSubtotalCents: offered }));
  // The offer replaces the subtotal only; the travel fee is added in full.
  expect(booking).toMatchObject({
    subtotal_cents: offered,
    total_cents: offered + travel_fee_cents,
    listed_subtotal_cents: listed,
  });
  expect(store.paymentOf(booking.id)?.amount_cents).toBe(booking.total_cents);
  expect(store.notifications[0]?.body).toContain(
    ` — le client propose ${offered / 100} DH (prix affiché ${listed / 100} DH) — réponse`,
  );
});

it('gives a promotion code back with a cancelled booking', async () => {
  const { customer, request, store } = open();
  const enabled = store.settings.find((row) => row.key === 'commissions_enabled');
  // With this setting off, a code would be refused with PROMOTIONS_DISABLED, as in the cases
  // above.
  if (enabled) enabled.value = true;
  const promotion: Promotion | undefined = store.promotions.find((row) => row.is_active);
  if (!promotion) throw new Error('The demo has no promotion');
  // Removes the tier and the minimum order and starts the promotion now, so that the plain request
  // qualifies for it.
  Object.assign(promotion, { tier: null, min_order_cents: 0, starts_at: NOW.toISOString() });
  // Lower case and outer spaces must not keep the code from being found.
  const withCode = request({ promoCode: ` ${promotion.code.toLowerCase()} ` });

  const booking = await customer.createBooking(withCode);
  expect(booking.discount_cents).toBeGreaterThan(0);
  // While the booking stands, even a quote with the same code is refused.
  await expect(customer.quoteBooking(withCode)).rejects.toMatchObject({
    code: 'PROMO_ALREADY_USED',
  });
  await customer.cancelBooking(booking.id);
  expect((await customer.quoteBooking(withCode)).promo_code).toBe(promotion.code);
});

it('keeps one default address, and a position that is not sent', async () => {
  const { customer, homeId, store } = open();
  const zone_id = store.zones[1]?.id ?? '';
  const work = { label: 'Bureau', line1: '3 rue du Test', zone_id };
  const { id } = await customer.saveAddress({
    ...work,
    latitude: 31.6,
    longitude: -8,
    is_default: true,
  });
  // With an id this is an update. The fields left out, position and default flag, must keep their
  // values, while the empty details are stored as null.
  await customer.saveAddress({ ...work, id, details: '' });
  expect(await customer.listAddresses()).toMatchObject([
    { id, is_default: true, details: null, latitude: 31.6 },
    { id: homeId, is_default: false },
  ]);
});
