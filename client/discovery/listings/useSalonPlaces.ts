import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { listingQueries } from './listingQueries';
import { listedServices } from './proListingRows';
import type { Listing } from './useProListings';
import { useCity } from '@/market/place/useCity';
import { useZone } from '@/market/place/ZoneContext';
import {
  groupSalons,
  rankSalons,
  type RankedSalon,
  type SalonPlace,
} from '@/core/domain/salonPlaces';
import type { Service } from '@/core/domain/types';

export type SalonPlaceRow = RankedSalon<SalonPlace>;

/** The salons that offer any of these services, nearest first once the client has an origin. */
export function useSalonPlaces(services: readonly Service[] | undefined): Listing<SalonPlaceRow> {
  const { filter } = useCity();
  const { origin } = useZone();
  const kept = useMemo(() => listedServices(services ?? [], 'salon'), [services]);
  const ids = kept.map(({ id }) => id);
  const { data, isPending, error, refetch } = useQuery(
    listingQueries.byService('salon', null, ids, filter),
  );
  const rows = useMemo(() => {
    const results = kept.map((service) => ({ service, salons: data?.[service.id] }));
    return rankSalons(groupSalons(results), origin);
  }, [kept, data, origin]);
  return { rows, pending: ids.length > 0 && isPending, error, refetch };
}
