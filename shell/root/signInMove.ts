import type { AccountStatus } from '@/core/api/records';
import { routeNeedsAccount } from './accountRoutes';

/** `signIn`: this route needs an account. `moveOn`: the sign-in screens have done their work. */
export type SignInMove = 'stay' | 'signIn' | 'moveOn';

/** `status` is that of the signed-in account; null for a guest. */
export function signInMove(segments: readonly string[], status: AccountStatus | null): SignInMove {
  const [first, second] = segments;
  // The launch screen chooses by itself.
  if (first === undefined || first === 'index') return 'stay';
  if (status === null) return routeNeedsAccount(segments) ? 'signIn' : 'stay';
  if (first === 'welcome') return 'moveOn';
  // Who is signed in may still ask for a new password.
  const isSigningIn = first === '(auth)' && second !== 'forgot-password';
  return isSigningIn && status === 'active' ? 'moveOn' : 'stay';
}
