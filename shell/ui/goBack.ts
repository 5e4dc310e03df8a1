import { router, type Href } from 'expo-router';
import { Platform } from 'react-native';

import { plainStorage } from '@/platform/plainStorage';

import { backFallbackFor } from './backFallback';

/** The plain storage's key for the space last used: "pro" or "client". */
export const SPACE_KEY = 'app.space';

// Only a web page has an address of its own.
const currentPagePath = () => (Platform.OS === 'web' ? window.location.pathname : '/');

/**
 * One screen back, or to where the screen belongs when it opened with nothing beneath it.
 * The stored space outlives its user: who is known to be no professional goes to the client's.
 */
export function goBack(path: string = currentPagePath(), { isProfessional = true } = {}): void {
  if (router.canGoBack()) {
    router.back();
    return;
  }
  void plainStorage
    .getItem(SPACE_KEY)
    .catch(() => null)
    .then((stored) => {
      const space = stored === 'pro' && isProfessional ? 'pro' : 'client';
      router.replace(backFallbackFor(path, space) as Href);
    });
}
