import { api, isSupabaseConfigured, rawApi, setContentLocale, supabase } from './backend';

it('runs on the demo without a hosted backend', () => {
  expect([isSupabaseConfigured, supabase, api.isDemo]).toEqual([false, null, true]);
  expect(api.customer).toBe(rawApi.customer);
});

it('gives catalogue texts in the reader’s language, through operations taken off the object', async () => {
  const { listZones } = api;
  setContentLocale('ar');
  const [zone] = await listZones();
  const [original] = await rawApi.listZones();
  setContentLocale('fr');
  expect([zone?.name, original?.name]).toEqual(['جليز', 'Guéliz']);
});
