import type { Session, SupabaseClient } from '@supabase/supabase-js';

import type { Locale } from '@/core/domain/types';

/**
 * Keeps the signed-in account's language in step with the app, so that the backend writes to people
 * in their language. Returns how to stop. Failures are ignored: the next start writes it again.
 */
export function keepProfileLocale(client: SupabaseClient, locale: Locale): () => void {
  let isStopped = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function write(session: Session | null) {
    // A late write must not undo a newer language.
    if (!session || isStopped) return;
    await client.from('profiles').update({ locale }).eq('id', session.user.id);
  }

  client.auth
    .getSession()
    .then(({ data }) => write(data.session))
    .catch(() => {});

  const { data } = client.auth.onAuthStateChange((event, session) => {
    if (event !== 'SIGNED_IN') return;
    // The client waits for its listeners: a request made inside one would never end.
    timer = setTimeout(() => void write(session).catch(() => {}), 0);
  });

  return () => {
    isStopped = true;
    clearTimeout(timer);
    data.subscription.unsubscribe();
  };
}
