import type { SupabaseClient } from '@supabase/supabase-js';

import { keepProfileLocale } from './keepProfileLocale';

type SignInListener = (event: string, session: unknown) => void;

function aClient(signedIn?: string) {
  const written: string[] = [];
  const listeners = new Set<SignInListener>();
  const sessionOf = (id: string) => ({ user: { id } });
  const client = {
    auth: {
      getSession: async () => ({ data: { session: signedIn ? sessionOf(signedIn) : null } }),
      onAuthStateChange: (listener: SignInListener) => {
        listeners.add(listener);
        return { data: { subscription: { unsubscribe: () => listeners.delete(listener) } } };
      },
    },
    from: () => ({
      update: ({ locale }: { locale: string }) => ({
        eq: async (_column: string, id: string) => written.push(`${id}: ${locale}`),
      }),
    }),
  };
  return {
    client: client as unknown as SupabaseClient,
    signIn: (id: string) => listeners.forEach((tell) => tell('SIGNED_IN', sessionOf(id))),
    written,
  };
}

const soon = () => new Promise((resolve) => setTimeout(resolve, 5));

it('writes the language at start and at each sign-in', async () => {
  const { client, signIn, written } = aClient('leila');
  keepProfileLocale(client, 'es');
  await soon();
  signIn('omar');
  await soon();
  expect(written).toEqual(['leila: es', 'omar: es']);
});

it('never writes an earlier language over a newer one', async () => {
  const { client, signIn, written } = aClient('leila');
  const stop = keepProfileLocale(client, 'es');
  signIn('leila');
  stop();
  keepProfileLocale(client, 'ar');
  await soon();
  expect(written).toEqual(['leila: ar']);
});
