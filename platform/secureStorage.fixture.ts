import type { SecureStorage } from './types';

/** What a test's phone keeps. */
export const stored = new Map<string, string>();

/**
 * For `jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage.fixture'))`.
 * Every step takes a turn, as on a phone, so that overlapping operations could mix.
 */
export const secureStorage: SecureStorage = {
  longest: 1800,
  getItem: async (key) => stored.get(key) ?? null,
  setItem: async (key, value) => void stored.set(key, value),
  removeItem: async (key) => void stored.delete(key),
};
