import type { RecoveryLink } from '@/platform/types';

import { storedSessionUser } from './profileCache';

/** Whether the link of a mail would put another account in the place of the one on this device. */
export async function opensOtherAccount(link: RecoveryLink, sessionKey: string): Promise<boolean> {
  const here = await storedSessionUser(sessionKey);
  return here !== null && here !== userOf(link.access_token);
}

/** Only while the service will check the token itself: past its end, the other one decides. */
function userOf(accessToken: string): string | null {
  try {
    const claims = accessToken.split('.')[1] ?? '';
    const { sub, exp } = JSON.parse(atob(claims.replace(/-/g, '+').replace(/_/g, '/'))) as {
      sub?: string;
      exp?: number;
    };
    return sub && exp && exp * 1000 > Date.now() ? sub : null;
  } catch {
    return null;
  }
}
