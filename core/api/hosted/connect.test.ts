import { sessionStorage } from '@/core/api/sessionStorage';
import { stored } from '@/platform/secureStorage.fixture';
import { connect } from './connect';
import { run } from './run';

jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage.fixture'));

const SESSION_KEY = 'sb-backend-auth-token';
const session = (expires_at: number) => ({
  access_token: `token-${expires_at}`,
  refresh_token: 'refresh',
  token_type: 'bearer',
  expires_in: 3600,
  expires_at,
  user: { id: 'salma' },
});
const inAnHour = () => Math.floor(Date.now() / 1000) + 3600;

// Older versions of Node have none, and the client insists.
globalThis.WebSocket ??= class {} as unknown as typeof WebSocket;

type Service = (address: string, signal?: AbortSignal | null) => Promise<Response>;
const json = (status: number, body: unknown) => new Response(JSON.stringify(body), { status });
const silence = (signal?: AbortSignal | null) =>
  new Promise<never>((_resolve, reject) =>
    signal?.addEventListener('abort', () => reject(new Error('Aborted'))),
  );
const lost: Service = () => Promise.reject(new TypeError('Failed to fetch'));

function open(renewal: Service, table: Service = async () => json(200, [])) {
  let renew = renewal;
  const sent: string[] = [];
  globalThis.fetch = (async (request, options) => {
    const address = String(request as string | URL);
    if (address.includes('/auth/')) return renew(address);
    sent.push(new Headers(options?.headers).get('Authorization') ?? '');
    return table(address, options?.signal);
  }) as typeof fetch;
  const client = connect('https://backend.kavo.example', 'a publishable key');
  return {
    client,
    sent,
    answerRenewals: (answer: Service) => void (renew = answer),
    read: () => run(client.from('notifications').select()),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  // The library tells the console of each lost renewal.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  stored.clear();
});
afterEach(() => jest.useRealTimers());

it.each([
  ['gets no answer', lost],
  ['is refused by a broken server', async () => json(500, {})],
  ['comes with too many others', async () => json(429, {})],
])('asks for nothing as a guest while the renewal of a session %s', async (_case, renewal) => {
  await sessionStorage.setItem(SESSION_KEY, JSON.stringify(session(1)));
  const { client, sent, read, answerRenewals } = open(renewal);
  const refused = read().catch((failure: unknown) => failure);
  await jest.advanceTimersByTimeAsync(2000);
  expect(await refused).toMatchObject({ code: 'NETWORK' });
  expect(sent).toEqual([]);

  // Long after the library has given up, the next read still finds its way.
  await jest.advanceTimersByTimeAsync(30_000);
  const renewed = session(inAnHour());
  answerRenewals(async () => json(200, renewed));
  expect(await read()).toEqual([]);
  expect(sent).toEqual([`Bearer ${renewed.access_token}`]);
  await client.auth.stopAutoRefresh();
});

it.each<[string, Service]>([
  ['before an answer', (_address, signal) => silence(signal)],
  [
    'in the middle of one',
    async (_address, signal) => Object.assign(json(200, []), { text: () => silence(signal) }),
  ],
])('gives up a read whose connection died %s', async (_when, table) => {
  const { client, sent, read } = open(lost, table);
  const refused = read().catch((failure: unknown) => failure);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await refused).toMatchObject({ code: 'NETWORK' });
  expect(sent).toHaveLength(1);
  await client.auth.stopAutoRefresh();
});

const answering = (text: () => Promise<string>) => async () =>
  Object.assign(new Response('', { headers: { 'content-type': 'application/json' } }), { text });

it.each([
  ['an iPhone tells in French', () => Promise.reject(new Error('La connexion a été perdue.'))],
  ['Android keeps to itself', async () => '[{"id":"a","ti'],
  ['Android keeps to itself before the first letter', async () => ''],
])('knows a connection that broke within an answer, which %s', async (_how, text) => {
  const { client, read } = open(lost, answering(text));
  await expect(read()).rejects.toMatchObject({ code: 'NETWORK' });
  await client.auth.stopAutoRefresh();
});

it('knows it after an upload too', async () => {
  const cutOff = () => Promise.reject(new Error('La connexion a été perdue.'));
  const { client } = open(lost, answering(cutOff));
  const upload = client.storage.from('photos').upload('a', new Uint8Array([1]));
  await expect(run(upload)).rejects.toMatchObject({ code: 'NETWORK' });
  await client.auth.stopAutoRefresh();
});

it('gives up a server function that never answers', async () => {
  const { client } = open(lost, (_address, signal) => silence(signal));
  const asked = client.functions.invoke('phone-signup', { body: { phone: '+212612345678' } });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await asked).toMatchObject({ error: { name: 'FunctionsFetchError' } });
  await client.auth.stopAutoRefresh();
});
