import { QueryClient, type focusManager } from '@tanstack/react-query';

import type { AppStateAdapter } from '@/platform/types';

const SHOWN_WITHIN_MS = 5000;

/**
 * Writes await `invalidateQueries`, so that a button stays busy until the screen shows what it did: else
 * "Pause" would turn into "Resume" under the finger that presses it again. A network that answers no
 * more keeps the button for a few seconds only. Who needs the new data itself awaits `refetchQueries`.
 */
class KavoQueryClient extends QueryClient {
  override async invalidateQueries(...args: Parameters<QueryClient['invalidateQueries']>) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const limit = new Promise<void>((resolve) => {
      timer = setTimeout(resolve, SHOWN_WITHIN_MS);
    });
    await Promise.race([super.invalidateQueries(...args), limit]);
    clearTimeout(timer);
  }
}

/** One for the whole run: it outlives the root component, which the router may build anew. */
export const queryClient = new KavoQueryClient({
  defaultOptions: {
    // "always": a browser without a network would hold requests back without a word, and send
    // them later, perhaps for another person. They fail as on a phone, and the screen says so.
    queries: {
      staleTime: 30_000,
      gcTime: 20 * 60_000,
      retry: 1,
      networkMode: 'always',
      refetchOnReconnect: true,
    },
    mutations: { retry: 0, networkMode: 'always' },
  },
});

/** Polling pauses in the background, and what is on screen is read again on the return. */
export function wireAppFocus(focusSource: typeof focusManager, app: AppStateAdapter): void {
  focusSource.setEventListener((setFocused) =>
    app.subscribe((activity) => setFocused(activity === 'active')),
  );
}
