import { useAuth } from '@/account/session';

import { useActivePing } from './useActivePing';

/** A component of its own: the root would else be drawn again at each change of the account. */
export function ActivePing() {
  const { profile } = useAuth();
  useActivePing(profile !== null);
  return null;
}
