import { openHosted, type Hosted } from '../openHosted.fixture';

let hosted: Hosted;
beforeAll(async () => {
  hosted = await openHosted();
  await hosted.signIn();
});
beforeEach(() => hosted.forget());
afterAll(() => hosted.close());

const lines = () => hosted.sent().map(({ line }) => line);
const rows = (length: number) => Array.from({ length }, (_, id) => ({ id }));

describe('a page', () => {
  /** As the service does: a page that begins after the last row is refused. */
  const holdCustomers = (total: number) =>
    hosted.answer('GET professionals', ({ line }) => {
      const [, offset = 0, limit = 0] = /offset=(\d+)&limit=(\d+)/.exec(line)?.map(Number) ?? [];
      if (offset > total) return { status: 416, body: { code: 'PGRST103', message: 'Range' } };
      const found = rows(total).slice(offset, offset + limit);
      return { status: 206, headers: { 'content-range': `0-0/${total}` }, body: found };
    });

  it.each([
    [25, 2, 2, 10, 3],
    [25, 9, 3, 5, 3],
    [20, 3, 2, 10, 2],
    [0, 2, 2, 0, 1],
  ])('of %i rows, number %i asked, is number %i', async (total, asked, page, found, pages) => {
    holdCustomers(total);
    const answer = await hosted.api.admin.searchProfessionals({ page: asked, pageSize: 10 });
    expect(answer).toMatchObject({ page, pages, total, pageSize: 10 });
    expect(answer.rows).toHaveLength(found);
  });

  it('is searched for the words alone, whatever else was typed', async () => {
    hosted.answer('POST rpc/staff_search', {
      status: 404,
      body: { code: 'PGRST202', message: '' },
    });
    await hosted.api.admin.searchCustomers({ search: ' a%,role.eq.admin)"\\*b ' });
    const [, read] = lines();
    const word = '%a role.eq.admin b%';
    const filter = ['first_name', 'last_name', 'email', 'phone'].map(
      (name) => `${name}.ilike.${word}`,
    );
    expect(read).toContain(`&or=(${filter.join(',')})&`);
  });
});

it('shows a booking’s payment to administrators only', async () => {
  const booking = { id: 'b', customer_id: 'c', professional_id: 'p' };
  hosted.answer('GET bookings', { body: [booking] });
  hosted.answer('POST rpc/staff_bookings', { body: [booking] });
  hosted.answer('GET payments', { body: [{ id: 'y' }] });
  hosted.answer('GET payment_events', { body: [{ id: 1 }] });
  hosted.answer('POST rpc/team_reviews', { body: [{ rating: 5 }] });
  expect(await hosted.api.admin.getBooking('b')).toMatchObject({
    payment: null,
    payment_events: [],
  });
  hosted.answer('POST rpc/is_admin', { body: true });
  expect(await hosted.api.admin.getBooking('b')).toMatchObject({
    payment: { id: 'y' },
    payment_events: [{ id: 1 }],
    review: { rating: 5 },
  });
});

it('lists disputes with their booking and, while open, the newest proposal', async () => {
  const dispute = { booking_id: 'b', status: 'open' };
  hosted.answer('GET disputes', {
    body: [
      { ...dispute, id: 'd' },
      { booking_id: 'gone', id: 'e', status: 'resolved' },
    ],
  });
  hosted.answer('POST rpc/staff_bookings', {
    body: [{ id: 'b', reference: 'R', service_name: 'S' }],
  });
  hosted.answer('GET dispute_proposals', {
    body: ['new', 'old'].map((id) => ({ id, dispute_id: 'd' })),
  });
  expect(await hosted.api.admin.listDisputes()).toMatchObject([
    { booking_reference: 'R', service_name: 'S', proposal: { id: 'new' } },
    { booking_reference: '', service_name: '', proposal: null },
  ]);
});

it('offers a new service in every active zone', async () => {
  hosted.answer('POST services', { body: { id: 's' } });
  hosted.answer('GET zones', { body: [{ id: 'y' }, { id: 'z' }] });
  await hosted.api.admin.saveService({ name: 'New' });
  expect(hosted.sent()[2]?.body).toEqual([
    { service_id: 's', zone_id: 'y' },
    { service_id: 's', zone_id: 'z' },
  ]);
  await hosted.api.admin.saveService({ id: 's', name: 'Old' });
  expect(lines()).toHaveLength(1);
});

it('exports every row, and nothing that was not logged', async () => {
  hosted.answer('GET profiles', ({ line }) => ({
    body: line.includes('offset=500&') ? rows(520).slice(500) : rows(500),
  }));
  expect(await hosted.api.admin.exportRows('customers')).toHaveLength(520);
  const [read, , log] = hosted.sent();
  expect(read?.line).toContain('select=id,status,locale,created_at&role=eq.customer');
  expect(log?.body).toEqual({ p_entity: 'customers', p_row_count: 520 });
  hosted.answer('POST rpc/admin_log', { status: 403, body: { message: 'ADMIN_REQUIRED' } });
  await expect(hosted.api.admin.exportRows('customers')).rejects.toThrow('ADMIN_REQUIRED');
});

it('opens no document without a trace', async () => {
  const document = { id: 'd', storage_path: 'p/x.pdf' };
  hosted.answer('POST sign/', { body: { signedURL: '/x?token=t' } });
  expect(await hosted.api.admin.getDocumentUrl(document)).toContain('/x?token=t');
  expect(hosted.sent()[1]?.body).toEqual({ expiresIn: 120 });
  hosted.answer('POST rpc/admin_log', { status: 403, body: { message: 'ADMIN_REQUIRED' } });
  await expect(hosted.api.admin.getDocumentUrl(document)).rejects.toThrow('ADMIN_REQUIRED');
  expect(lines()).toHaveLength(1);
});
