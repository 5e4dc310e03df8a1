import { sessionStorage } from './sessionStorage';

const mockStore = new Map<string, string>();
jest.mock('@/platform/secureStorage', () => ({
  secureStorage: {
    getItem: async (key: string) => mockStore.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStore.set(key, value),
    removeItem: async (key: string) => void mockStore.delete(key),
  },
}));
beforeEach(() => mockStore.clear());

it.each([
  [0, '0', null],
  [1800, '1', 'x'.repeat(1800)],
  [1801, '2', 'x'.repeat(1801)],
])('keeps a text of %i characters in pieces', async (length, count, read) => {
  await sessionStorage.setItem('a key', 'x'.repeat(length));
  expect(mockStore.get('a_key.n')).toBe(count);
  expect(await sessionStorage.getItem('a key')).toBe(read);
});

it('never mixes two values written at once, and a removal meanwhile holds', async () => {
  const [long, other] = ['a'.repeat(4000), 'b'.repeat(2000)];
  await Promise.all([sessionStorage.setItem('k', long), sessionStorage.setItem('k', other)]);
  expect(await sessionStorage.getItem('k')).toBe(other);

  await Promise.all([sessionStorage.setItem('k', long), sessionStorage.removeItem('k')]);
  expect([...mockStore.keys()]).toEqual([]);
});
