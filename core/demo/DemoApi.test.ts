import { DEMO_IDS, demoAccountId } from './seed/demoAccounts';
import { DemoApi } from './DemoApi';
import { DemoStore } from './DemoStore';
import { demoText } from './seed/demoTexts';
import { slots } from './rules/freeSlots';
import { proView } from './rules/proView';
import { quote } from './rules/quote';

function open(userId: string | null = DEMO_IDS.customer) {
  const store = new DemoStore();
  const signedIn = { userId };
  return { store, signedIn, api: new DemoApi(store, () => signedIn.userId) };
}

it.each([
  ['PRO0@exemple.ma', DEMO_IDS.professional],
  ['salon0', DEMO_IDS.salon],
  ['brouillon', DEMO_IDS.draft],
  ['', DEMO_IDS.customer],
  ['pro7', DEMO_IDS.customer],
  ['admin', DEMO_IDS.customer],
  ['constructor', DEMO_IDS.customer],
])('signs “%s” in to its account', (typed, id) => expect(demoAccountId(typed)).toBe(id));

it('answers public reads to anyone, and guards the rest', async () => {
  const { api, store, signedIn } = open(null);
  expect(await api.me()).toBeNull();
  expect(await api.listNotifications()).toEqual([]);
  expect(await api.listZones()).toHaveLength(10);
  await expect(api.canDeleteMyAccount()).rejects.toMatchObject({ code: 'AUTH_REQUIRED' });

  signedIn.userId = DEMO_IDS.customer;
  const customer = store.profile(DEMO_IDS.customer);
  if (customer) customer.status = 'suspended';
  expect(await api.me()).toMatchObject({ status: 'suspended' });
  await expect(api.markNotificationsRead()).rejects.toMatchObject({ code: 'ACCOUNT_SUSPENDED' });
});

it('hands out copies, and takes only one’s own fields', async () => {
  const { api } = open();
  const me = await api.updateMe({ first_name: 'Lina', role: 'admin' });
  expect(me).toMatchObject({ first_name: 'Lina', role: 'customer' });
  me.first_name = 'Autre';
  expect((await api.me())?.first_name).toBe('Lina');
});

it('never tells the public where a professional lives', async () => {
  const { api, store } = open();
  Object.assign(store.professional(DEMO_IDS.professional) ?? {}, {
    base_latitude: 31.6,
    base_longitude: -8,
  });
  const page = await api.getProfessional(DEMO_IDS.professional);
  const serviceId = page?.offers[0]?.service_id ?? '';
  const offers = await api.listOffers(serviceId);
  expect(offers.map((offer) => offer.professional.id)).toContain(DEMO_IDS.professional);
  expect(JSON.stringify([page, offers])).not.toContain('base_latitude');
});

it('keeps people who blocked each other apart', async () => {
  const { api, store } = open();
  store.userBlocks.push({ blocker_id: DEMO_IDS.customer, blocked_id: DEMO_IDS.salon });
  const [service] = await api.listServices({ search: 'manucure' });
  expect((await api.getProfessional(DEMO_IDS.salon))?.offers).toEqual([]);
  expect(await api.listSalons(service?.id ?? '')).toEqual([]);
});

it('forgets a professional who leaves, and refuses their open requests', async () => {
  const { api, store, signedIn } = open(DEMO_IDS.professional);
  await expect(api.deleteMyAccount()).rejects.toMatchObject({ code: 'ACTIVE_BOOKINGS' });

  signedIn.userId = DEMO_IDS.homePro;
  await api.deleteMyAccount();
  const rows = [store.privates, store.documents, store.proServices, store.gallery].flat();
  expect(rows.filter((row) => row.professional_id === DEMO_IDS.homePro)).toEqual([]);
  expect(store.bookings[3]).toMatchObject({ status: 'rejected', status_reason: 'Compte supprimé' });
});

describe('shared by the booking groups', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-04T09:30:00Z') }));
  afterEach(() => jest.useRealTimers());

  it('frees no start that overlaps a confirmed booking', () => {
    const { store } = open();
    const accepted = store.bookings[1];
    const offer = store.proServices.find(
      (row) =>
        row.professional_id === accepted?.professional_id && row.service_id === accepted.service_id,
    );
    const starts = slots(store, offer?.id ?? '', '2026-05-08', 1).map((slot) => slot.slot_start);
    expect(starts).toContain('2026-05-08T13:00:00.000Z');
    expect(starts).not.toContain(accepted?.scheduled_start);
    expect(slots(store, offer?.id ?? '', '2026-05-03', 1)).toEqual([]);
  });

  const aManicure = (store: DemoStore) => ({
    offerId: store.proServices.find((row) => row.professional_id === DEMO_IDS.salon)?.id ?? 'none',
    addressId: null,
    quantity: 1,
  });

  it('quotes a manicure at the salon without travel', () => {
    const { store } = open();
    const { total_cents, unit_price_cents, location_mode } = quote(
      store,
      DEMO_IDS.customer,
      aManicure(store),
    );
    expect([total_cents, location_mode]).toEqual([unit_price_cents, 'salon']);
  });

  it.each([
    ['SALON_ONLY', { addressId: 'any' }],
    ['INVALID_QUANTITY', { quantity: 99 }],
    ['PROMOTIONS_DISABLED', { promoCode: 'demo10' }],
    ['OFFER_NOT_AVAILABLE', { offerId: 'none' }],
  ])('refuses with %s to quote %j', (code, change) => {
    const { store } = open();
    const request = { ...aManicure(store), ...change };
    expect(() => quote(store, DEMO_IDS.customer, request)).toThrow(code);
  });

  it('shows a professional where the client lives only while the job needs it', () => {
    const { store } = open();
    const [pending, accepted] = store.bookings;
    if (!pending || !accepted) throw new Error('No bookings');
    for (const booking of [pending, accepted]) booking.address_latitude = 31.6;
    expect(proView(store, pending)).toMatchObject({ address_line1: null, address_latitude: null });
    expect(proView(store, accepted)).toMatchObject({
      address_latitude: 31.6,
      customer_phone: null,
    });
  });
});

it.each([
  ['Domicile', 'en', 'Home'],
  ['Salima J. (démo)', 'ar', 'Salima J. (تجريبي)'],
  ['Une autre phrase', 'es', 'Une autre phrase'],
  [null, 'en', null],
] as const)('shows “%s” in %s as “%s”', (text, locale, shown) =>
  expect(demoText(text, locale)).toBe(shown),
);
