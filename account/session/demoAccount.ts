import type { BackendApi } from '@/core/api/contract';
import type { Profile } from '@/core/api/records';
import { demoAccountId, DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { ApiError } from '@/core/domain/errors';
import type { Account, AccountStore } from './Account';

export interface DemoAccountOptions {
  state: AccountStore;
  api: Pick<BackendApi, 'me' | 'updateMe'>;
  setDemoUser: (id: string | null) => void;
}

/**
 * The demo starts as its customer. Signing in as "pro0", "salon1"… plays that account instead, on
 * the same invented data, so that one person can try both sides of a booking.
 */
export function createDemoAccount({ state, api, setDemoUser }: DemoAccountOptions): Account {
  const readProfile = async () => state.set({ profile: await api.me() });

  /** A deleted account stays as a suspended one. */
  async function actAs(id: string): Promise<Profile | null> {
    setDemoUser(id);
    const profile = await api.me();
    if (profile?.status !== 'suspended') return profile;
    setDemoUser(state.get().profile?.id ?? null);
    throw new ApiError('ACCOUNT_SUSPENDED');
  }

  return {
    state,
    start: () => {
      if (state.get().ready) return () => {};
      setDemoUser(DEMO_IDS.customer);
      readProfile()
        .catch(() => {})
        .finally(() => state.set({ ready: true }));
      return () => {};
    },
    actions: {
      signIn: async (identifier) => {
        state.set({ profile: await actAs(demoAccountId(identifier)) });
      },
      signUp: async ({ first_name, last_name, method, phone }) => {
        await actAs(DEMO_IDS.customer);
        // oxlint-disable-next-line kavo/in-one-name -- it is the new person's own.
        const profile = await api.updateMe({
          first_name,
          last_name,
          phone: method === 'phone' ? phone : '',
        });
        state.set({ profile });
        return false;
      },
      signOut: async () => {
        setDemoUser(null);
        state.set({ profile: null });
      },
      resetPassword: async () => {},
      openResetLink: () => () => {},
      refreshProfile: () => readProfile().catch(() => {}),
    },
  };
}
