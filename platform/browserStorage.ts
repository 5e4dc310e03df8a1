import type { KeyValueStorage } from './types';

/**
 * The browser's own storage. It throws where a visitor has switched it off, and callers handle
 * that as on a phone: a rejected promise.
 */
export const browserStorage: KeyValueStorage = {
  getItem: async (key) => window.localStorage.getItem(key),
  setItem: async (key, value) => window.localStorage.setItem(key, value),
  removeItem: async (key) => window.localStorage.removeItem(key),
};
