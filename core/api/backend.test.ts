import { api, isSupabaseConfigured, rawApi, supabase } from './backend';

it('runs on the demo without a hosted backend, with operations that can be taken off', async () => {
  expect([isSupabaseConfigured, supabase, api.isDemo]).toEqual([false, null, true]);
  expect(api.customer).toBe(rawApi.customer);
  const { me } = api;
  await me().catch((error: unknown) => expect(error).toMatchObject({ code: 'NOT_CONFIGURED' }));
});
