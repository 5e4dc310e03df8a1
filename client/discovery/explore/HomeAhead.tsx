import { useAuth } from '@/account/session';
import { useLocationMode } from '@/market/place/locationMode';
import { useSettings } from '@/market/settings/useSettings';

import { useHomeCatalogue } from './useHomeCatalogue';
import { useHomeListings } from './useHomeListings';

/**
 * Reads what the home tab opens with while the account is still being read, instead of after it: none
 * of it needs an account.
 */
export function HomeAhead() {
  const { ready, isDemo } = useAuth();
  // The demo answers at once.
  return ready || isDemo ? null : <HomeReads />;
}

function HomeReads() {
  const [mode] = useLocationMode();
  useHomeListings(useHomeCatalogue(mode));
  useSettings();
  return null;
}
