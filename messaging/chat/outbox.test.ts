import { ApiError } from '@/core/domain/errors';

import type { outboxOf as OutboxOf } from './outbox';

const mockSend = jest.fn<Promise<object>, [bookingId: string, body: string, id: string]>();
jest.mock('@/core/api/backend', () => ({ api: { messages: { send: mockSend } } }));

const mockStored = new Map<string, string>();
jest.mock('@/platform/plainStorage', () => ({
  plainStorage: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStored.set(key, value),
    removeItem: async (key: string) => void mockStored.delete(key),
  },
}));

const KEY = 'kavo.chat-draft.salma.b1';

/** As after a start of the app. */
async function startApp() {
  let open: typeof OutboxOf | undefined;
  jest.isolateModules(() => {
    open = (require('./outbox') as typeof import('./outbox')).outboxOf;
  });
  const outbox = open!('salma', 'b1');
  await new Promise((resolve) => setTimeout(resolve));
  return outbox;
}

const offline = () => mockSend.mockRejectedValueOnce(new ApiError('NETWORK'));
const bodies = ({ get }: Awaited<ReturnType<typeof startApp>>) =>
  get().texts.map(({ body }) => body);

beforeEach(() => {
  mockSend.mockReset().mockResolvedValue({});
  mockStored.clear();
});

it('keeps a failed text through another message and a restart, and sends it under its first id', async () => {
  const outbox = await startApp();
  mockSend.mockImplementationOnce(async (_booking, body, id) => {
    // Stored before the request: the app may end here.
    expect(JSON.parse(mockStored.get(KEY) ?? '')).toMatchObject({ body, id });
    throw new ApiError('NETWORK');
  });
  await expect(outbox.send('Le code est 4512', 'm1')).rejects.toThrow('NETWORK');
  await outbox.send('Merci', 'm1');
  expect(bodies(outbox)).toEqual(['Le code est 4512']);

  const restarted = await startApp();
  expect(restarted.get().texts).toMatchObject([{ body: 'Le code est 4512', after: 'm1' }]);
  // Typed again, it is the same message.
  const sentAgain = restarted.send('Le code est 4512', 'm7');
  // But it stands where it is looked for now.
  expect(restarted.get().texts).toMatchObject([{ after: 'm7' }]);
  await sentAgain;
  const [first, , again] = mockSend.mock.calls;
  expect(again).toEqual(first);
  expect(bodies(restarted)).toEqual([]);
  expect(mockStored.size).toBe(0);
});

it('sends one text at a time', async () => {
  const outbox = await startApp();
  const sent = outbox.send('Bonjour', null);
  expect(await outbox.send('Bonjour', null)).toBeNull();
  await sent;
  expect(mockSend).toHaveBeenCalledTimes(1);
});

it('forgets a text that gave contact details away, and keeps the others', async () => {
  const outbox = await startApp();
  offline();
  await expect(outbox.send('Bonjour', null)).rejects.toThrow('NETWORK');
  mockSend.mockRejectedValueOnce(new ApiError('CONTACT_BLOCKED'));
  await expect(outbox.send('Mon numéro : 06…', null)).rejects.toThrow('CONTACT_BLOCKED');
  expect(bodies(await startApp())).toEqual(['Bonjour']);
});

it.each([
  ['{"body":"Bonjour","id":"k"}', ['Bonjour']],
  [JSON.stringify({ body: 'a'.repeat(1001), id: 'k' }), []],
  ['{"body":7,"id":"k"}', []],
  ['{', []],
])('reads %.40s', async (stored, expected) => {
  mockStored.set(KEY, stored);
  expect(bodies(await startApp())).toEqual(expected);
});
