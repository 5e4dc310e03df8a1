import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import type { SecureStorage } from './types';

// By default an iPhone gives nothing out while it is locked, though a professional's trip goes on
// and calls come in.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

/**
 * What was read or written. Some Androids take half a second to decrypt a value, and each request
 * asks for the session; some refuse to keep one, which then lasts until the app is closed.
 */
const known = new Map<string, string | null>();

export const secureStorage: SecureStorage = {
  longest: 1800,
  getItem: async (key) => {
    if (!known.has(key)) {
      const stored = await getItemAsync(key, options);
      // Something newer may have been written meanwhile.
      if (!known.has(key)) known.set(key, stored);
    }
    return known.get(key) ?? null;
  },
  setItem: async (key, value) => {
    known.set(key, value);
    await setItemAsync(key, value, options).catch(() =>
      // The older value would come back at the next start.
      deleteItemAsync(key, options).catch(() => {}),
    );
  },
  removeItem: async (key) => {
    known.set(key, null);
    await deleteItemAsync(key, options);
  },
};
