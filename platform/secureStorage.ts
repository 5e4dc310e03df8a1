import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import type { KeyValueStorage } from './types';

// By default an iPhone gives nothing out while it is locked, though a professional's trip goes on
// and calls come in.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

export const secureStorage: KeyValueStorage = {
  getItem: (key) => getItemAsync(key, options),
  setItem: (key, value) => setItemAsync(key, value, options),
  removeItem: (key) => deleteItemAsync(key, options),
};
