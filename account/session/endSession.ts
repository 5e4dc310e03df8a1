import type { SupabaseClient } from '@supabase/supabase-js';

import { sessionStorage } from '@/core/api/sessionStorage';

/** What we use of the client past its public types. */
interface ClientInternals {
  storageKey: string;
  _removeSession: () => Promise<void>;
}

/**
 * Ends the session on this device at once, with a network or without. The client's own `signOut`
 * first waits for a renewal that is under way, and would then end the next person's session.
 */
export async function endSession({ auth }: SupabaseClient): Promise<void> {
  const internals = auth as unknown as ClientInternals;
  const session = await sessionStorage.getItem(internals.storageKey).catch(() => null);
  await internals._removeSession().catch(() => {});
  // The server may hear of it later, or, without a network, never.
  void tellServer(auth, session).catch(() => {});
}

async function tellServer(auth: SupabaseClient['auth'], session: string | null): Promise<void> {
  const { access_token: token } = JSON.parse(session ?? '{}') as { access_token?: string };
  if (token) await auth.admin.signOut(token, 'local');
}
