import { openHosted, type Hosted } from '../openHosted.fixture';

let hosted: Hosted;
beforeAll(async () => {
  hosted = await openHosted();
  await hosted.signIn();
});
beforeEach(() => hosted.forget());
afterAll(() => hosted.close());

const lines = () => hosted.sent().map(({ line }) => line);
const down = { status: 500, body: { message: 'down' } };

it('reads the whole file, also when the exact base point stays unread', async () => {
  expect(await hosted.api.pro.getDossier()).toBeNull();
  hosted.answer('GET professionals', { body: [{ id: 'me', rating_avg: null }] });
  hosted.answer('GET professional_zones', { body: [{ zone_id: 'z' }] });
  hosted.answer('GET professional_base_points', { body: [{ latitude: 31, longitude: -8 }] });
  expect(await hosted.api.pro.getDossier()).toEqual({
    professional: { id: 'me', rating_avg: 0, base_latitude: 31, base_longitude: -8 },
    private: null,
    documents: [],
    zone_ids: ['z'],
    services: [],
    availability: [],
    exceptions: [],
  });
  hosted.answer('GET professional_base_points', down);
  expect((await hosted.api.pro.getDossier())?.professional).toEqual({ id: 'me', rating_avg: 0 });
});

it('adds the new zones before it takes the others away', async () => {
  await hosted.api.pro.setZones(['y', 'z']);
  await hosted.api.pro.setZones([]);
  expect(lines()).toEqual([
    expect.stringMatching(/^POST professional_zones/),
    'DELETE professional_zones?professional_id=eq.me&zone_id=not.in.(y,z)',
    'DELETE professional_zones?professional_id=eq.me',
  ]);
});

it('sends a gallery photo with the beginning of its caption', async () => {
  hosted.answer('POST pro-gallery', { body: { photo: { id: 'g' } } });
  const caption = `Été & co ${'x'.repeat(70)}😀`;
  expect(await hosted.api.pro.addGalleryPhoto(new Uint8Array([1]), caption)).toEqual({ id: 'g' });
  // The 80th place would cut the emoji in two.
  expect(hosted.sent()[0]?.url).toBe(
    `/functions/v1/pro-gallery?caption=%C3%89t%C3%A9%20%26%20co%20${'x'.repeat(70)}`,
  );
});

describe('deleting a document', () => {
  beforeEach(() =>
    hosted.answer('GET professional_documents', { body: [{ storage_path: 'me/x.pdf' }] }),
  );

  it.each([
    ['a removed file', [{ name: 'x.pdf' }], [], undefined],
    ['a file that was gone', [], [{ name: 'x.pdf.old' }], undefined],
    ['a file that storage keeps', [], [{ name: 'x.pdf' }], 'DOCUMENT_LOCKED'],
  ])('%s', async (_, removed, left, code) => {
    hosted.answer('DELETE professional-documents', { body: removed });
    hosted.answer('POST list/professional-documents', { body: left });
    const failure = await hosted.api.pro.deleteDocument('d').catch((error: Error) => error.message);
    expect(failure).toBe(code);
    expect(lines().includes('DELETE professional_documents?id=eq.d')).toBe(!code);
  });
});

it.each([6, 366, 7.5, NaN])('refuses to suggest the next visit after %d days', async (days) => {
  const change = hosted.api.pro.setRebookDelay('s', days);
  await expect(change).rejects.toMatchObject({ code: 'VALIDATION', detail: 'rebook_after_days' });
  expect(lines()).toEqual([]);
});

it('tells a client that is gone from one that cannot be read', async () => {
  hosted.answer('POST rpc/pro_client_detail', { status: 400, body: { message: 'NOT_FOUND' } });
  expect(await hosted.api.pro.getClient('c')).toBeNull();
  hosted.answer('POST rpc/pro_client_detail', { status: 0 });
  await expect(hosted.api.pro.getClient('c')).rejects.toThrow('NETWORK');
});

it('reads the extras of many bookings in several requests, oldest first', async () => {
  const ids = Array.from({ length: 101 }, (_, n) => `b${n}`);
  hosted.answer('GET booking_extras', ({ line }) => ({
    body: [{ created_at: line.includes('b100') ? '2026-05-04T09:00:00Z' : '2026-05-04T10:00:00Z' }],
  }));
  const extras = await hosted.api.pro.listExtras(ids);
  expect(extras.map((extra) => extra.created_at.slice(11, 13))).toEqual(['09', '10']);
  hosted.answer('GET booking_extras', { status: 400, body: { message: 'down' } });
  expect(await hosted.api.pro.listExtras(ids)).toEqual([]);
});
