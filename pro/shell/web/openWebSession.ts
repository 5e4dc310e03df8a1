import { api, supabase } from '@/core/api/backend';
import { settings } from '@/core/domain/settings';
import type { WebPageSource } from '@/platform/types';

/** Why the server gives no session now. */
export type SessionRefusal = 'denied' | 'expired' | 'limited';

/** A token that signs in once, why there is none, or null when nothing was said. */
type SessionAnswer = { token: string } | SessionRefusal | null;

const REFUSALS = new Map<number | undefined, SessionRefusal>([
  [401, 'expired'],
  [403, 'denied'],
  [429, 'limited'],
]);

export async function webSessionToken(): Promise<SessionAnswer> {
  try {
    if (!supabase) {
      const token = await api.webSessionToken();
      return token ? { token } : null;
    }
    const { data, error } = await supabase.functions.invoke<{ token_hash?: unknown }>(
      'web-session',
      { method: 'POST' },
    );
    if (error) {
      const { context } = error as { context?: { status?: number } };
      return REFUSALS.get(context?.status) ?? null;
    }
    return typeof data?.token_hash === 'string' ? { token: data.token_hash } : null;
  } catch {
    return null;
  }
}

const WAITS_MS = [0, 2000, 5000, 10_000];

/**
 * Asks until there is an answer, four times at most. Null when there was none, and when the run was
 * stopped meanwhile.
 */
export async function askForSession(
  ask: () => Promise<SessionAnswer>,
  stop: AbortSignal,
): Promise<SessionAnswer> {
  for (const wait of WAITS_MS) {
    await new Promise((resolve) => setTimeout(resolve, wait));
    if (stop.aborted) return null;
    const answer = await ask();
    if (answer) return answer;
  }
  return null;
}

export interface SessionForm {
  token: string;
  /** The pages speak French and Arabic. */
  isArabic: boolean;
  theme: string;
  /** The page to open with. */
  next: string;
}

/** In a form, since an address stands in histories and logs. */
export const sessionSource = ({ token, isArabic, theme, next }: SessionForm): WebPageSource => ({
  uri: `${settings.proSiteUrl}/api/app-session`,
  headers: { 'Content-Type': 'application/x-www-form-urlencoded', 'X-Kavo-App': '1' },
  form: Object.entries({ token_hash: token, lang: isArabic ? 'ar' : 'fr', theme, next })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&'),
});
