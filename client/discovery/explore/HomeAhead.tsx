import { useEffect, useState } from 'react';

import { useAuth } from '@/account/session';
import { useLocationMode } from '@/market/place/locationMode';
import { useSettings } from '@/market/settings/useSettings';
import { startsInProSpace } from '@/shell/root/startsInProSpace';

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
    startsInProSpace().then(
      (inSpace) => setOpensHome(!inSpace),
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
