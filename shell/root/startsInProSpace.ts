import { lastProfile } from '@/account/session';
import { plainStorage } from '@/platform/plainStorage';
import { SPACE_KEY } from '@/shell/ui/goBack';

/**
 * Where a start will lead, as far as it is known before the account has been read. The space last used
 * outlives whoever used it: a guest, and a client, start at home.
 */
export async function startsInProSpace(): Promise<boolean> {
  if ((await plainStorage.getItem(SPACE_KEY)) !== 'pro') return false;
  return (await lastProfile())?.role === 'professional';
}
