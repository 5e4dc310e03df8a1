import type { Profile } from '@/core/api/records';

export interface AccountState {
  /** False until the first answer to "who is signed in?"; then true for good. */
  ready: boolean;
  profile: Profile | null;
  /** The user came by a password-reset link and has to choose a new password. */
  passwordRecovery: boolean;
  /** A password-reset link that has not opened its account yet; "lost" without a network. */
  resetLink: 'opening' | 'lost' | OtherAccountLink | null;
}

/** It would sign out who is signed in here, and waits for their word. */
export interface OtherAccountLink {
  follow: () => void;
  ignore: () => void;
}

export interface SignUpInput {
  method: 'email' | 'phone';
  email: string;
  phone: string;
  password: string;
  first_name: string;
  last_name: string;
}

export interface AccountActions {
  signIn: (email: string, password: string) => Promise<void>;
  /** True when the account waits for an e-mail confirmation. */
  signUp: (input: SignUpInput) => Promise<boolean>;
  signOut: () => Promise<void>;
  resetPassword: (email: string) => Promise<void>;
  /** Opens the account of the reset link that led here, if there is one. Answers how to stop. */
  openResetLink: () => () => void;
  /**
   * Reads the profile again, after a change to it. Never fails. What the change has `stored` is
   * shown at once, as the reading may bring nothing.
   */
  refreshProfile: (stored?: Profile) => Promise<void>;
}

/** Who is signed in, on one of the two backends. It lives outside React, as its answers do. */
export interface Account {
  state: AccountStore;
  actions: AccountActions;
  /** Answers how to stop. */
  start: () => () => void;
}

export interface AccountStore {
  get: () => AccountState;
  /** `isReader`: whether all that the app has read was read in this person's name; else judged by id. */
  set: (changes: Partial<AccountState>, isReader?: boolean) => void;
  subscribe: (listener: () => void) => () => void;
}

/**
 * `onPersonChange` is called before anyone hears of the other person, with the former one's id: what
 * was read for them must go.
 */
export function createAccountStore(
  onPersonChange: (formerId: string | undefined) => void,
  passwordRecovery = false,
): AccountStore {
  let state: AccountState = {
    ready: false,
    profile: null,
    passwordRecovery,
    resetLink: null,
  };
  const listeners = new Set<() => void>();
  return {
    get: () => state,
    set: (changes, isReader) => {
      const previous = state;
      state = { ...state, ...changes };
      const formerId = previous.profile?.id;
      if (!(isReader ?? state.profile?.id === formerId)) onPersonChange(formerId);
      listeners.forEach((listener) => listener());
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
