import type { ListedStorage } from './types';

/** What the browser refused to keep: it lasts until the page is closed. */
const refused = new Map<string, string>();

/** The browser's own storage, which a visitor can switch off, and which can be full. */
export const browserStorage: ListedStorage = {
  // Always asked: another tab may have signed in or out.
  getItem: async (key) => refused.get(key) ?? attempt(() => window.localStorage.getItem(key)),
  setItem: async (key, value) => {
    refused.set(key, value);
    const isKept = attempt(() => {
      window.localStorage.setItem(key, value);
      return true;
    });
    if (isKept) refused.delete(key);
    // The older value would come back with the next page.
    else attempt(() => window.localStorage.removeItem(key));
  },
  removeItem: async (key) => {
    refused.delete(key);
    attempt(() => window.localStorage.removeItem(key));
  },
  getAllKeys: async () => [
    ...refused.keys(),
    ...(attempt(() => Object.keys(window.localStorage)) ?? []),
  ],
};

function attempt<Result>(work: () => Result): Result | null {
  try {
    return work();
  } catch {
    return null;
  }
}
