import type { Profile } from '@/core/api/records';
import { secureKeys, sessionStorage } from '@/core/api/sessionStorage';

/** A stored session that can't be read still says that someone is signed in. */
const UNKNOWN_USER = 'unknown';

type Fields = Readonly<Record<string, unknown>>;
const fieldsOf = (value: unknown): Fields =>
  typeof value === 'object' && value !== null ? (value as Fields) : {};

/** Who is signed in on this device, as far as it knows. */
export async function storedSessionUser(sessionKey: string): Promise<string | null> {
  try {
    const stored = await sessionStorage.getItem(sessionKey);
    if (stored === null) return null;
    const session = fieldsOf(JSON.parse(stored));
    if (typeof session.refresh_token !== 'string') return null;
    const { id } = fieldsOf(session.user);
    return typeof id === 'string' ? id : UNKNOWN_USER;
  } catch {
    return UNKNOWN_USER;
  }
}

async function cachedProfile(user: string): Promise<Profile | null> {
  try {
    const profile: unknown = JSON.parse(
      (await sessionStorage.getItem(secureKeys.profile)) ?? 'null',
    );
    const { id } = fieldsOf(profile);
    if (typeof id !== 'string') return null;
    return user === UNKNOWN_USER || user === id ? (profile as Profile) : null;
  } catch {
    return null;
  }
}

/** The profile to show while the stored session can't be confirmed; null when there is none. */
export async function profileWhileOffline(sessionKey: string): Promise<Profile | null> {
  const user = await storedSessionUser(sessionKey);
  return user === null ? null : cachedProfile(user);
}

/** Who has used the app last, and not signed out. Only to get ready for them: they may be let in no more. */
export const lastProfile = (): Promise<Profile | null> => cachedProfile(UNKNOWN_USER);

/** Nobody waits for it: at worst the next start without a network shows an older profile. */
export function saveProfile(profile: Profile | null): void {
  const saved = profile
    ? sessionStorage.setItem(secureKeys.profile, JSON.stringify(profile))
    : sessionStorage.removeItem(secureKeys.profile);
  saved.catch(() => {});
}
