import { Platform } from 'react-native';

import { plainStorage } from '@/platform/plainStorage';
import type { Space } from '@/shell/ui/backFallback';

/**
 * Choosing a language that is written the other way restarts the app. This note, kept for a minute,
 * brings the user back to the page where the language was chosen.
 */
export const LANG_RETURN_KEY = 'app.langReturnPro';

const FRESH_MS = 60_000;

export function freshReturnSpace(
  value: string | null | undefined,
  now: number = Date.now(),
): Space | null {
  const [, space = 'pro', moment] = /^(?:(pro|client):)?(\d+)$/.exec(value ?? '') ?? [];
  const age = now - Number(moment);
  return age >= 0 && age < FRESH_MS ? (space as Space) : null;
}

export const isFreshReturn = (value: string | null | undefined, now?: number): boolean =>
  freshReturnSpace(value, now) !== null;

async function remember(space: Space, now: number): Promise<void> {
  // A browser turns its layout without a restart, and the user stays on the page.
  if (Platform.OS === 'web') return;
  await plainStorage.setItem(LANG_RETURN_KEY, `${space}:${now}`).catch(() => {});
}

export const rememberProLangReturn = (now: number = Date.now()): Promise<void> =>
  remember('pro', now);

export const rememberClientLangReturn = (now: number = Date.now()): Promise<void> =>
  remember('client', now);

const storedReturn = () => plainStorage.getItem(LANG_RETURN_KEY).catch(() => null);

export const proLangReturnPending = async (now?: number): Promise<boolean> =>
  isFreshReturn(await storedReturn(), now);

export async function takeLangReturn(now?: number): Promise<Space | null> {
  const value = await storedReturn();
  if (value !== null) await plainStorage.removeItem(LANG_RETURN_KEY).catch(() => {});
  return freshReturnSpace(value, now);
}
