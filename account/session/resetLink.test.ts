import type { SupabaseClient } from '@supabase/supabase-js';

import { sessionStorage } from '@/core/api/sessionStorage';
import { stored } from '@/platform/secureStorage.fixture';
import { createAccountStore } from './Account';
import { resetLinkOpener } from './resetLink';

jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage.fixture'));

const storageKey = 'backend-session';
const json = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

/** `owner`: whose link it is, as the service says; none for one that nobody signed. */
async function open(here: string | null, owner: { id: string; role: string } | null) {
  stored.clear();
  if (here) {
    const session = { refresh_token: 'r', user: { id: here } };
    await sessionStorage.setItem(storageKey, JSON.stringify(session));
  }
  const service = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    if (!owner) return json({}, 403);
    return json(String(address as string).includes('/auth/') ? { id: owner.id } : [owner]);
  });
  const setSession = jest.fn(async () => ({ error: null }));
  const signOut = jest.fn(() => sessionStorage.removeItem(storageKey));
  const state = createAccountStore(() => {});
  const opener = resetLinkOpener({
    client: { auth: { setSession } } as unknown as SupabaseClient,
    storageKey,
    state,
    link: { access_token: 'a', refresh_token: 'r' },
    signOut,
  });
  const outcome = async () => {
    await settled();
    const { resetLink, passwordRecovery } = state.get();
    if (passwordRecovery) return 'opened';
    return typeof resetLink === 'object' && resetLink ? 'asks' : (resetLink ?? 'invalid');
  };
  return { opener, outcome, service, setSession, signOut, state };
}

const salma = { id: 'salma', role: 'customer' };
const yassine = { id: 'yassine', role: 'professional' };

it.each([
  ['a guest', null, salma, 'opened'],
  ['its owner', 'salma', salma, 'opened'],
  ['somebody else', 'hind', salma, 'asks'],
  ['somebody to whom a forged one was sent', 'hind', null, 'invalid'],
  // Signed in by it, they would read that it is invalid.
  ['a guest who is a professional', null, yassine, 'invalid'],
  ['a client, though it is a professional’s', 'hind', yassine, 'invalid'],
])('opens a link for %s', async (_who, here, owner, told) => {
  const { opener, outcome, setSession, signOut } = await open(here, owner);
  opener();
  expect(await outcome()).toBe(told);
  expect(setSession).toHaveBeenCalledTimes(told === 'opened' ? 1 : 0);
  expect(signOut).not.toHaveBeenCalled();
});

it('signs out who is here only when told to', async () => {
  const { opener, outcome, signOut, state } = await open('hind', salma);
  opener();
  await settled();
  const { resetLink } = state.get();
  if (typeof resetLink === 'object') resetLink?.follow();
  expect(await outcome()).toBe('opened');
  expect(signOut).toHaveBeenCalledTimes(1);
});

it.each([
  ['there is no network', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['too many others ask', async () => json({}, 429)],
])('keeps the link while %s, and opens nothing once its page is left', async (_when, answer) => {
  const { opener, outcome, service, setSession } = await open(null, salma);
  service.mockImplementationOnce(answer);
  opener();
  expect(await outcome()).toBe('lost');

  const leave = opener();
  leave();
  await settled();
  expect(setSession).not.toHaveBeenCalled();

  opener();
  expect(await outcome()).toBe('opened');
});
