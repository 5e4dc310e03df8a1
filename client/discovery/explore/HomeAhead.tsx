import { useEffect, useState } from 'react';

import { useAuth } from '@/account/session';
import { useLocationMode } from '@/market/place/locationMode';
import { useSettings } from '@/market/settings/useSettings';
import { plainStorage } from '@/platform/plainStorage';
import { SPACE_KEY } from '@/shell/ui/goBack';

import { useHomeCatalogue } from './useHomeCatalogue';
import { useHomeListings } from './useHomeListings';

/**
 * Reads what the home tab opens with while the account is still being read, instead of after it: none
 * of it needs an account.
 */
export function HomeAhead() {
  const { ready, isDemo } = useAuth();
  const opensHome = useOpensHome();
  // The demo answers at once.
  return ready || isDemo || !opensHome ? null : <HomeReads />;
}

/** Professionals begin in their own space, which needs the network for itself. */
function useOpensHome(): boolean {
  const [opensHome, setOpensHome] = useState(false);
  useEffect(() => {
    plainStorage.getItem(SPACE_KEY).then(
      (space) => setOpensHome(space !== 'pro'),
      () => {},
    );
  }, []);
  return opensHome;
}

function HomeReads() {
  const [mode] = useLocationMode();
  useHomeListings(useHomeCatalogue(mode));
  useSettings();
  return null;
}
