import {
  createClient,
  isAuthRetryableFetchError,
  type SupabaseClient,
} from '@supabase/supabase-js';

import { sessionStorage } from '@/core/api/sessionStorage';
import { fetchInTime } from './fetchInTime';

export { SupabaseApi } from './SupabaseApi';

const PATIENCE_MS = 1000;

/** The library keeps no other record of a failed renewal. */
interface ClientInternals {
  lastRefreshFailure: unknown;
}

export function connect(address: string, key: string): SupabaseClient {
  const renewal = watchRenewal();
  const client = createClient(address, key, {
    auth: {
      storage: sessionStorage,
      autoRefreshToken: true,
      persistSession: true,
      detectSessionInUrl: false,
    },
    // The query cache repeats a failed read once; more would only delay the word to the user.
    db: { retry: false },
    global: { fetch: renewal.fetch },
  });

  /*
   * Every request first asks for the session. When an expired one can't be renewed, the library
   * tries for half a minute, and then sends the request as if nobody were signed in: a person's
   * bookings would come back as none. Here the request fails at the first lost try.
   */
  const getSession = client.auth.getSession.bind(client.auth);
  client.auth.getSession = async () => {
    // Otherwise it repeats its last failure for a minute without asking the network.
    if (renewal.wasLost()) (client.auth as unknown as ClientInternals).lastRefreshFailure = null;
    const answer = await renewal.orLost(getSession());
    if (isAuthRetryableFetchError(answer.error)) throw answer.error;
    return answer;
  };
  return client;
}

/** Tells when a try to renew the session got no answer. */
function watchRenewal() {
  const waiting = new Set<(failure: unknown) => void>();
  let isLost = false;

  const watchedFetch: typeof fetch = async (request, options) => {
    if (!String(request as string | URL).includes('grant_type=refresh_token'))
      return fetchInTime(request, options);
    try {
      const answer = await fetchInTime(request, options);
      isLost = answer.status >= 500 || answer.status === 429;
      // To the library any refusal but a lost connection is the end of the session.
      if (isLost) throw new Error('network');
      return answer;
    } catch (failure) {
      isLost = true;
      waiting.forEach((refuse) => refuse(failure));
      throw failure;
    }
  };

  return {
    fetch: watchedFetch,
    wasLost: () => isLost,
    orLost: <Answer>(work: Promise<Answer>) =>
      new Promise<Answer>((resolve, reject) => {
        waiting.add(reject);
        // The next try may be many seconds away.
        const patience = isLost && setTimeout(() => reject(new Error('network')), PATIENCE_MS);
        void work.then(resolve, reject).finally(() => {
          waiting.delete(reject);
          if (patience) clearTimeout(patience);
        });
      }),
  };
}
