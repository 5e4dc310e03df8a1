import type { SupabaseClient } from '@supabase/supabase-js';

import { fetchInTime } from '@/core/api/hosted/fetchInTime';
import type { Profile } from '@/core/api/records';
import { ApiError, isLost } from '@/core/domain/errors';
import { settings } from '@/core/domain/settings';
import type { RecoveryLink } from '@/platform/types';
import type { AccountStore } from './Account';
import { storedSessionUser } from './profileCache';

export interface ResetLinkOptions {
  client: SupabaseClient;
  storageKey: string;
  state: AccountStore;
  link: RecoveryLink | null;
  signOut: () => Promise<void>;
}

/**
 * Opens the account of a password-reset link, for as long as its page shows: who has left it is not
 * to find themselves signed in. Answers how to stop.
 */
export function resetLinkOpener({
  client,
  storageKey,
  state,
  signOut,
  ...given
}: ResetLinkOptions) {
  let { link } = given;
  const end = () => {
    link = null;
    state.set({ resetLink: null });
  };
  if (link) state.set({ resetLink: 'opening' });

  async function open(isShown: () => boolean): Promise<void> {
    if (!link) return;
    state.set({ resetLink: 'opening' });
    try {
      const owner = await ownerOf(link.access_token);
      // Others choose a new password on their own site.
      if (owner?.role !== 'customer') return end();
      const here = await storedSessionUser(storageKey);
      if (!isShown()) return;
      // Anybody can send a link: one to another account must not take the place of ours unasked.
      if (here !== null && here !== owner.id) {
        const follow = () => {
          state.set({ resetLink: 'opening' });
          void signOut().then(() => open(isShown));
        };
        return state.set({ resetLink: { follow, ignore: end } });
      }
      const { error } = await client.auth.setSession(link);
      if (error) throw error;
      state.set({ passwordRecovery: true });
      end();
    } catch (failure) {
      if (isLost(failure)) state.set({ resetLink: 'lost' });
      else end();
    }
  }

  return () => {
    let isShown = true;
    void open(() => isShown);
    return () => {
      isShown = false;
    };
  };
}

/**
 * The service says whose token it is: what stands in it, anybody can have written. Not through the
 * client, which ends its own session when told that the one of this token has ended.
 */
async function ownerOf(token: string): Promise<Pick<Profile, 'id' | 'role'> | null> {
  const ask = async <Found>(path: string): Promise<Found | null> => {
    const answer = await fetchInTime(`${settings.backendUrl}/${path}`, {
      headers: { apikey: settings.backendKey, authorization: `Bearer ${token}` },
    });
    if (answer.status === 429 || answer.status >= 500) throw new ApiError('NETWORK');
    return answer.ok ? ((await answer.json()) as Found) : null;
  };
  const user = await ask<{ id: string }>('auth/v1/user');
  if (!user) return null;
  const profiles = `rest/v1/profiles?select=id,role&id=eq.${user.id}`;
  return (await ask<Pick<Profile, 'id' | 'role'>[]>(profiles))?.[0] ?? null;
}
