import * as device from 'expo-secure-store';

import { browserStorage } from './browserStorage';
import { secureStorage } from './secureStorage';

const mockKept = new Map<string, string>();
let mockRefuses = false;
const mockKeep = (key: string, value: string) => {
  if (mockRefuses) throw new Error('full');
  mockKept.set(key, value);
};
jest.mock('expo-secure-store', () => ({
  getItemAsync: jest.fn(async (key: string) => mockKept.get(key) ?? null),
  setItemAsync: async (key: string, value: string) => mockKeep(key, value),
  deleteItemAsync: async (key: string) => void mockKept.delete(key),
}));

beforeAll(() => {
  const localStorage = {
    getItem: (key: string) => mockKept.get(key) ?? null,
    setItem: mockKeep,
    removeItem: (key: string) => void mockKept.delete(key),
  };
  Object.defineProperty(window, 'localStorage', { value: localStorage, configurable: true });
});

it.each([
  ['browser', browserStorage],
  ['phone', secureStorage],
])('a %s that keeps nothing more still lets the app run', async (name, storage) => {
  await storage.setItem(name, 'old');
  mockRefuses = true;
  await storage.setItem(name, 'new');
  expect([await storage.getItem(name), mockKept.get(name)]).toEqual(['new', undefined]);
  mockRefuses = false;
  await storage.removeItem(name);
  expect(await storage.getItem(name)).toBeNull();
});

it('reads nothing where a browser forbids its storage', async () => {
  Object.defineProperty(window, 'localStorage', {
    get: () => {
      throw new Error('SecurityError');
    },
  });
  expect(await browserStorage.getItem('session')).toBeNull();
  await browserStorage.setItem('session', 'kept');
  expect(await browserStorage.getItem('session')).toBe('kept');
});

it('decrypts a value on a phone once', async () => {
  mockKept.set('session', 'secret');
  for (let request = 0; request < 8; request++) await secureStorage.getItem('session');
  expect(
    jest.mocked(device.getItemAsync).mock.calls.filter(([key]) => key === 'session'),
  ).toHaveLength(1);
});
