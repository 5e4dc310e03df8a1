import type { RecoveryLink } from './types';

export const recoveryLink: RecoveryLink | null = takeFromAddress();

/**
 * Links of our mails carry a session behind the "#". It opens the account to whoever reads it, so it
 * leaves the address bar and the browser's history as soon as this module loads.
 */
function takeFromAddress(): RecoveryLink | null {
  const { hash, pathname, search } = window.location;
  const tokens = new URLSearchParams(hash.slice(1));
  const access_token = tokens.get('access_token');
  const refresh_token = tokens.get('refresh_token');
  if (!access_token || !refresh_token) return null;

  const isRecovery = tokens.get('type') === 'recovery';
  // The service leads to our home page when it does not know the other one.
  window.history.replaceState(null, '', isRecovery ? '/reset-password' : pathname + search);
  return isRecovery ? { access_token, refresh_token } : null;
}
