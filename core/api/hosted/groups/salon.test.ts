import { openHosted, type Hosted } from '../openHosted.fixture';
import { createSalonApi } from '../createSalonApi';

let hosted: Hosted;
beforeAll(async () => {
  hosted = await openHosted();
  await hosted.signIn();
});
beforeEach(() => hosted.forget());
afterAll(() => hosted.close());

const client = '92d9db50-37ca-4473-894b-41ca8d0eb4f5';
const photo = { name: 'Avant.JPG', size: 1, type: 'image/png', blob: new Uint8Array([1]) };

it('stores and registers a client’s photo', async () => {
  await hosted.api.salon.uploadMedia(client, 'me', 'before', photo, 'v');
  const [file, registration] = hosted.sent();
  const path = file?.line.replace('POST client-records/', '');
  expect(path).toMatch(new RegExp(`^me/${client}/[0-9a-f-]{36}-\\.jpg$`));
  expect(registration).toMatchObject({
    line: 'POST rpc/salon_register_media',
    body: { p_client: client, p_path: path, p_kind: 'before', p_visit: 'v' },
  });
});

it('keeps to the client’s folder, whatever the client’s id says', async () => {
  const upload = hosted.api.salon.uploadMedia('../../other', 'me', 'before', photo);
  await expect(upload).rejects.toThrow('VALIDATION');
  expect(hosted.sent()).toEqual([]);
});

it('takes back a photo that was not registered', async () => {
  hosted.answer('POST rpc/salon_register', { status: 400, body: { message: 'CONSENT_REQUIRED' } });
  hosted.answer('DELETE client-records', { status: 500, body: { message: 'down' } });
  const upload = hosted.api.salon.uploadMedia(client, 'me', 'after', photo);
  await expect(upload).rejects.toThrow('CONSENT_REQUIRED');
  const [file, , removal] = hosted.sent();
  expect(removal?.body).toEqual({ prefixes: [file?.line.replace('POST client-records/', '')] });
});

it.each([
  ['arrived', (path: string) => ({ body: { media: [{ path }] } }), 0],
  ['did not arrive', () => ({ body: { media: [] } }), 1],
  // The client's record was merged or deleted since.
  ['nobody can tell of', () => ({ status: 400, body: { message: 'NOT_FOUND' } }), 0],
])('takes back with the next photo one whose registration %s', async (_, record, removals) => {
  let path = '';
  hosted.answer('POST rpc/salon_register', ({ body }) => {
    path = (body as { p_path: string }).p_path;
    return { status: 0 };
  });
  const upload = () => hosted.api.salon.uploadMedia(client, 'me', 'after', photo);
  await expect(upload()).rejects.toThrow('NETWORK');
  const lost = path;
  hosted.answer('POST rpc/salon_register', {});
  hosted.answer('POST rpc/salon_client', record(path));
  await upload();
  const removed = hosted.sent().filter(({ line }) => line.startsWith('DELETE'));
  expect(removed.map(({ body }) => body)).toEqual(Array(removals).fill({ prefixes: [lost] }));
});

it('lets an extra take the place of a member', async () => {
  const { uploadMedia, mediaUrl } = hosted.api.salon;
  const rpc = jest.fn();
  const salon = createSalonApi(rpc, { uploadMedia, mediaUrl, favorites: async () => ['m'] });
  expect([await salon.favorites(), rpc.mock.calls]).toEqual([['m'], []]);
});
