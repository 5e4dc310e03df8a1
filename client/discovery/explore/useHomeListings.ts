import { useProListings } from '@/client/discovery/listings/useProListings';
import { useZone } from '@/market/place/ZoneContext';
import { useSalonPlaces } from '@/client/discovery/listings/useSalonPlaces';

import type { HomeCatalogue } from './useHomeCatalogue';

/** Whom the home tab proposes before anything is searched; only the current mode is read. */
export function useHomeListings({ mode, popular, services }: HomeCatalogue) {
  const { zoneId } = useZone();
  return {
    pros: useProListings(mode === 'home' ? popular.data : undefined, 'home', zoneId),
    salons: useSalonPlaces(mode === 'salon' ? services.data : undefined),
  };
}

export type HomeListings = ReturnType<typeof useHomeListings>;
