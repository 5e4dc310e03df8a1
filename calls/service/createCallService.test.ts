import type { SupabaseClient } from '@supabase/supabase-js';

import { createCallService } from './createCallService';

it('goes on with the call that already rings when only the answer was lost', async () => {
  let call: object | null = null;
  const rpc = async (name: string) => {
    if (name === 'call_context') return { data: { call }, error: null };
    call = { id: 'call', status: 'ringing', caller_id: 'salma' };
    return { data: null, error: { message: 'TypeError: Failed to fetch' } };
  };
  const auth = { getSession: async () => ({ data: { session: { user: { id: 'salma' } } } }) };
  const service = createCallService({ rpc, auth } as unknown as SupabaseClient);
  expect(await service.start('booking', false)).toBe(call);
});

it('does not ring for a call that was answered while it was being read', async () => {
  const reads: ((call: object) => void)[] = [];
  const query = {
    select: () => query,
    eq: () => query,
    order: () => query,
    limit: () => query,
    maybeSingle: () =>
      new Promise((resolve) => reads.push((data) => resolve({ data, error: null }))),
  };
  let tell = (_change: object) => {};
  const channel = {
    on: (kind: string, _filter: object, listener: typeof tell) => {
      if (kind === 'postgres_changes') tell = listener;
    },
    subscribe: (listener: (status: string) => void) => listener('SUBSCRIBED'),
  };
  const client = { from: () => query, channel: () => channel } as unknown as SupabaseClient;
  const heard: unknown[] = [];
  createCallService(client).watchRings('me', ({ status }) => heard.push(status));

  tell({ new: { status: 'active' }, commit_timestamp: '' });
  reads[0]?.({ status: 'ringing' });
  await new Promise(setImmediate);
  expect(heard).toEqual(['active']);
  // Another one may ring since.
  reads[1]?.({ status: 'ringing' });
  await new Promise(setImmediate);
  expect(heard).toEqual(['active', 'ringing']);
});
