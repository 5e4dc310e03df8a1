import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { listingQueries } from '@/client/discovery/listings/listingQueries';
import { listedServices, proListingRows } from '@/client/discovery/listings/proListingRows';
import { useCity } from '@/market/place/useCity';
import { useZone } from '@/market/place/ZoneContext';
import type { Service } from '@/core/domain/types';

/**
 * The least that an order costs at the client's home, by service id. The catalogue's own lower bound
 * is no such price: often nobody asks so little.
 */
export function useHomePrices(services: readonly Service[]): ReadonlyMap<string, number> {
  const { zoneId } = useZone();
  const { filter } = useCity();
  const listed = useMemo(() => listedServices(services, 'home'), [services]);
  const ids = listed.map(({ id }) => id);
  const { data } = useQuery(listingQueries.byService('home', zoneId, ids, filter));
  return useMemo(() => {
    const prices = new Map<string, number>();
    for (const service of listed) {
      const orders = proListingRows([service], data).map((row) => row.min_price_cents);
      if (orders.length > 0) prices.set(service.id, Math.min(...orders));
    }
    return prices;
  }, [listed, data]);
}
