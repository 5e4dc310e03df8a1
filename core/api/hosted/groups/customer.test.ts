import { openHosted, type Hosted } from '../openHosted.fixture';

let hosted: Hosted;
beforeAll(async () => {
  hosted = await openHosted();
  await hosted.signIn();
});
beforeEach(() => hosted.forget());
afterAll(() => hosted.close());

const lines = () => hosted.sent().map(({ line }) => line);

describe('an address', () => {
  const input = { label: 'Maison', line1: '1 rue', details: '', zone_id: 'z' };

  it.each([
    [{}, {}],
    [{ latitude: null }, { latitude: null, longitude: null, accuracy_m: null, located_at: null }],
    [
      { latitude: 31, longitude: -8 },
      { latitude: 31, longitude: -8, accuracy_m: null, located_at: expect.any(String) as string },
    ],
  ])('saved with the position %j stores %j', async (position, stored) => {
    await hosted.api.customer.saveAddress({ ...input, ...position, id: 'a' });
    expect(hosted.sent()[0]?.body).toEqual({ ...input, details: null, ...stored });
  });

  it('that cannot be saved leaves the client the former default', async () => {
    hosted.answer('PATCH addresses?user_id', { body: [{ id: 'former' }] });
    hosted.answer('POST addresses', { status: 400, body: { message: 'ZONE_NOT_SERVED' } });
    const saving = hosted.api.customer.saveAddress({ ...input, is_default: true });
    await expect(saving).rejects.toThrow('ZONE_NOT_SERVED');
    expect(
      hosted.sent().map(({ line, body }) => [line, (body as { is_default: boolean }).is_default]),
    ).toEqual([
      ['PATCH addresses?user_id=eq.me&is_default=eq.true&select=id', false],
      ['POST addresses?select=*', true],
      ['PATCH addresses?id=eq.former', true],
    ]);
  });
});

it('books with what was chosen only', async () => {
  const request = { requestId: 'r', offerId: 'o', addressId: null, start: 'T', quantity: 2 };
  await hosted.api.customer.createBooking(request);
  await hosted.api.customer.createBooking({
    ...request,
    notes: 'n',
    photoPaths: ['f'],
    offerSubtotalCents: 9000,
    teamMemberId: 'm',
  });
  const common = {
    p_client_request_id: 'r',
    p_professional_service_id: 'o',
    p_address_id: null,
    p_scheduled_start: 'T',
    p_quantity: 2,
    p_promo_code: null,
  };
  expect(hosted.sent().map(({ line, body }) => [line, body])).toEqual([
    ['POST rpc/create_booking', { ...common, p_notes: null, p_photo_paths: [] }],
    [
      'POST rpc/create_booking_with_member',
      {
        ...common,
        p_notes: 'n',
        p_photo_paths: ['f'],
        p_offer_subtotal_cents: 9000,
        p_team_member_id: 'm',
      },
    ],
  ]);
});

describe('a page of bookings', () => {
  const page = { active: false, offset: 30, limit: 2 };

  it.each([
    [2, false],
    [3, true],
  ])('made of %i rows: there are more: %s', async (found, more) => {
    hosted.answer('POST rpc/my_booking_cards', { body: Array.from({ length: found }, () => ({})) });
    const { rows, ...rest } = await hosted.api.customer.listBookingsPage(page);
    expect([rows.length, rest]).toEqual([2, { more }]);
  });

  it('comes from the table on an older server, overdue requests with the past ones', async () => {
    jest.spyOn(Date.prototype, 'toISOString').mockReturnValue('2026-05-04T09:00:00.000Z');
    hosted.answer('POST rpc/my_booking_cards', {
      status: 404,
      body: { code: '42883', message: '' },
    });
    await hosted.api.customer.listBookingsPage(page);
    jest.restoreAllMocks();
    const read = lines().find((line) => line.startsWith('GET'));
    expect(read).toContain(
      '&or=(status.not.in.(pending,accepted,in_progress),and(status.eq.pending,expires_at.lte.2026-05-04T09:00:00.000Z))&order=scheduled_start.desc&offset=30&limit=3',
    );
  });
});

it('reads a booking with all that belongs to it', async () => {
  expect(await hosted.api.customer.getBooking('b')).toBeNull();
  hosted.answer('GET bookings', { body: [{ id: 'b', customer_id: 'me', professional_id: 'p' }] });
  hosted.answer('GET reviews', { body: [{ rating: 5 }] });
  hosted.answer('GET professionals?select=*&id=eq.p', { body: [{ rating_avg: '4.20' }] });
  expect(await hosted.api.customer.getBooking('b')).toMatchObject({
    history: [],
    review: { rating: 5, customer_id: 'me', report_reason: null },
    professional: { rating_avg: 4.2 },
    dispute: null,
  });
});

it('lists favourites in their order, without those no longer approved', async () => {
  const ids = ['c', 'gone', 'a'];
  hosted.answer('GET favorites', { body: ids.map((id) => ({ professional_id: id })) });
  hosted.answer('GET professionals', { body: [{ id: 'a' }, { id: 'c' }] });
  const favourites = await hosted.api.customer.listFavorites();
  expect(favourites.map(({ id }) => id)).toEqual(['c', 'a']);
});

it('answers a changed series as the list shows it', async () => {
  hosted.answer('POST rpc/stop_booking_series', { body: { id: 's' } });
  await expect(hosted.api.customer.stopSeries('s')).rejects.toThrow('BOOKING_NOT_FOUND');
  hosted.answer('POST rpc/my_booking_series', {
    body: [{ id: 'r' }, { id: 's', status: 'stopped' }],
  });
  expect(await hosted.api.pro.stopSeries('s')).toEqual({ id: 's', status: 'stopped' });
});

it('gives the photos that can be signed, and none rather than a failure', async () => {
  const sign = 'POST sign/booking-photos';
  hosted.answer(sign, {
    body: [
      { path: 'x', signedURL: null },
      { path: 'y', signedURL: '/y?token=t' },
    ],
  });
  const [url, ...others] = await hosted.api.customer.getExtraPhotoUrls(['x', 'y']);
  expect([url, others]).toEqual([expect.stringContaining('/y?token=t'), []]);
  expect(hosted.sent()[0]?.body).toEqual({ expiresIn: 600, paths: ['x', 'y'] });
  hosted.answer(sign, { status: 500, body: { message: 'down' } });
  expect(await hosted.api.pro.getBookingPhotoUrls(['x'])).toEqual([]);
});
