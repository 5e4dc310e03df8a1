import { createContext, use } from 'react';

import type { AccountActions, AccountState } from './Account';

export interface AuthContext extends AccountState, AccountActions {
  /** True on the demo backend. */
  isDemo: boolean;
}

/** Given directly only by tests; the app has an `AuthProvider`. */
export const AuthContext = createContext<AuthContext | null>(null);

export function useAuth(): AuthContext {
  const context = use(AuthContext);
  if (!context) throw new Error('useAuth doit être utilisé dans <AuthProvider>');
  return context;
}
