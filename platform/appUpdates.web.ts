import type { AppUpdates } from './types';

/** A page is up to date whenever it is loaded. */
export const appUpdates: AppUpdates = { isEnabled: false, download: async () => false };
