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
