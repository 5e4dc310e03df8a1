import {
  createClient,
  isAuthRetryableFetchError,
  type SupabaseClient,
} from '@supabase/supabase-js';

import { sessionStorage } from '@/core/api/sessionStorage';
import { sessionRenewal } from './sessionRenewal';

export { SupabaseApi } from './SupabaseApi';

/** The library keeps no other record of a failed renewal. */
interface ClientInternals {
  lastRefreshFailure: unknown;
}

export function connect(address: string, key: string): SupabaseClient {
  const renewal = sessionRenewal();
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
