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

/** A service with one call, which notes what it is told of it. */
function aService(status: string, { losesAnswers = false } = {}) {
  const told: string[] = [];
  const query = {
    select: () => query,
    eq: () => query,
    order: () => query,
    limit: () => query,
    maybeSingle: async () => ({ data: { status }, error: null }),
  };
  let ring = (_change: object) => {};
  const channel = {
    on: (kind: string, _filter: object, listener: typeof ring) => {
      if (kind === 'postgres_changes') ring = listener;
    },
    subscribe: () => {},
  };
  const client = {
    from: () => query,
    channel: () => channel,
    removeChannel: async () => 'ok',
    rpc: async (_name: string, { p_action }: { p_action: string }) => {
      told.push(p_action);
      const error = losesAnswers ? { message: 'TypeError: Failed to fetch' } : null;
      return { data: null, error };
    },
  };
  return {
    told,
    service: createCallService(client as unknown as SupabaseClient),
    ring: () => ring({ new: { id: 'call', status: 'ringing' }, commit_timestamp: '' }),
  };
}

it.each([
  ['ringing', ['decline']],
  // Answered on another device, where it goes on.
  ['active', []],
  ['missed', []],
])('declines only what still rings: %s', async (status, expected) => {
  const { service, told } = aService(status);
  await service.update('call', 'decline');
  expect(told).toEqual(expected);
});

it('rings no more for a call declined here, though the service still says so', async () => {
  const { service, ring } = aService('ringing');
  const heard: unknown[] = [];
  service.watchRings('me', ({ status }) => heard.push(status));
  ring();
  void service.tell('call', 'decline');
  ring();
  expect(heard).toEqual(['ringing', 'declined']);
});

it('hears no more of a person’s calls after they have signed out', () => {
  const { service, ring } = aService('ringing');
  const onChange = jest.fn();
  service.watchRings('me', onChange)();
  ring();
  expect(onChange).not.toHaveBeenCalled();
});

it.each([
  ['active', 'goes on'],
  ['ringing', 'fails'],
])('after a lost answer to an answer, a call that is %s %s', async (status, expected) => {
  const { service } = aService(status, { losesAnswers: true });
  const outcome = service.update('call', 'answer').then(
    () => 'goes on',
    () => 'fails',
  );
  expect(await outcome).toBe(expected);
});

it('says again what a line has lost, for the other side waits for it', async () => {
  jest.useFakeTimers();
  const answers = ['TypeError: Failed to fetch', 'TypeError: Failed to fetch', null];
  const rpc = jest.fn(async () => {
    const message = answers.shift();
    return { data: null, error: message ? { message } : null };
  });
  const service = createCallService({ rpc } as unknown as SupabaseClient);
  void service.sendSignal('call', 'answer', {});
  await jest.advanceTimersByTimeAsync(10_000);
  expect(rpc).toHaveBeenCalledTimes(3);

  answers.push('CALL_ENDED');
  void service.tell('call', 'hangup');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(rpc).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});
