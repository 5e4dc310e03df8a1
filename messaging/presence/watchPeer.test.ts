import type { SupabaseClient } from '@supabase/supabase-js';

import { watchPeer, type PeerState } from './watchPeer';

jest.mock('@/core/api/backend', () => ({
  api: { messages: { touch: async () => {}, peerSeen: async () => null } },
}));
jest.mock('@/platform/appState', () => ({
  appState: { current: () => 'active', subscribe: () => () => {} },
}));

type Tell = (...given: never[]) => void;

/** A channel of the hosted service, as the test plays it. */
function aChannel() {
  const listeners: Record<string, Tell> = {};
  const channel = {
    present: {} as Record<string, unknown[]>,
    on: (kind: string, _event: object, listener: Tell) => {
      listeners[kind] = listener;
      return channel;
    },
    subscribe: (listener: Tell) => {
      listeners.status = listener;
      return channel;
    },
    presenceState: () => channel.present,
    track: jest.fn(async () => 'ok'),
    send: jest.fn(async () => 'ok'),
    say: (kind: string, ...given: unknown[]) => listeners[kind]?.(...(given as never[])),
    showing: (...keys: string[]) => {
      channel.present = Object.fromEntries(keys.map((key) => [key, []]));
      channel.say('presence');
    },
  };
  return channel;
}

async function watch() {
  const channels: ReturnType<typeof aChannel>[] = [];
  const client = {
    realtime: { setAuth: async () => {} },
    channel: () => {
      const channel = aChannel();
      channels.push(channel);
      return channel;
    },
    removeChannel: async () => 'ok',
  } as unknown as SupabaseClient;
  const peer: PeerState = { typing: false, online: false, seenAt: null };
  const watched = watchPeer(client, 'b1', 'me', (change) => Object.assign(peer, change));
  await jest.advanceTimersByTimeAsync(0);
  return { peer, channels, last: () => channels.at(-1)!, ...watched };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows the other person, never oneself on another phone', async () => {
  const { peer, last, stop } = await watch();
  last().say('status', 'SUBSCRIBED');
  expect(last().track).toHaveBeenCalled();
  last().showing('me');
  last().say('broadcast', { payload: { u: 'me' } });
  expect(peer).toMatchObject({ online: false, typing: false });

  last().showing('me', 'them');
  last().say('broadcast', { payload: { u: 'them' } });
  jest.advanceTimersByTime(3000);
  last().say('broadcast', { payload: { u: 'them' } });
  jest.advanceTimersByTime(4999);
  expect(peer).toMatchObject({ online: true, typing: true });
  jest.advanceTimersByTime(1);
  expect(peer).toMatchObject({ online: true, typing: false });
  stop();
});

it('gives up after five new tries, and then claims nobody to be there', async () => {
  const { peer, channels, last, stop } = await watch();
  last().showing('them');
  for (const seconds of [2, 4, 8, 16, 32]) {
    const count = channels.length;
    last().say('status', 'CHANNEL_ERROR');
    expect(peer.online).toBe(false);
    await jest.advanceTimersByTimeAsync(seconds * 1000 - 1);
    expect(channels).toHaveLength(count);
    await jest.advanceTimersByTimeAsync(1);
    expect(channels).toHaveLength(count + 1);
  }
  last().showing('them');
  last().say('status', 'TIMED_OUT');
  await jest.advanceTimersByTimeAsync(600_000);
  expect(channels).toHaveLength(6);
  expect(peer.online).toBe(false);
  stop();
});

it('tells of typing every 2.5 seconds at most', async () => {
  const { notifyTyping, last, stop } = await watch();
  notifyTyping();
  jest.advanceTimersByTime(2499);
  notifyTyping();
  expect(last().send).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1);
  notifyTyping();
  expect(last().send).toHaveBeenCalledTimes(2);
  stop();
});
