import type { Href } from 'expo-router';

import type { Profile } from '@/core/api/records';
import type { Space } from '@/shell/ui/backFallback';

/** Set to "1" when the welcome slides are left. */
export const WELCOME_SEEN_KEY = 'kavo.welcome.seen';

export interface LaunchMemory {
  /** The space last used, as stored. */
  space: string | null;
  welcomeSeen: string | null;
  /** Where a language was chosen that restarted the app. */
  langReturn: Space | null;
}

export function firstScreen(
  role: Profile['role'] | null,
  { space, welcomeSeen, langReturn }: LaunchMemory,
): Href {
  if (langReturn === 'client') return '/(tabs)/compte';
  if (role === null) return welcomeSeen ? '/(tabs)' : '/welcome';
  if (space !== 'pro' || role !== 'professional') return '/(tabs)';
  return langReturn === 'pro' ? { pathname: '/pro', params: { tab: 'compte' } } : '/pro';
}
