import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useCity } from '@/market/place/useCity';

import { listingQueries, type ListingMode } from './listingQueries';
import {
  listedServices,
  proListingRows,
  type ListedService,
  type ProListingRow,
} from './proListingRows';

/** What a list of professionals or salons hands to its screen. */
export interface Listing<Row> {
  rows: Row[];
  /** Neither rows nor an error yet. */
  pending: boolean;
  /** With rows still there from earlier, when only a refresh failed. */
  error: Error | null;
  refetch: () => Promise<unknown>;
}

/** The professionals who offer any of these services; `zoneId` null asks for every zone. */
export function useProListings(
  services: readonly ListedService[] | undefined,
  mode: ListingMode,
  zoneId: string | null,
): Listing<ProListingRow> {
  const { filter } = useCity();
  const kept = useMemo(() => listedServices(services ?? [], mode), [services, mode]);
  const ids = kept.map(({ id }) => id);
  const { data, isPending, error, refetch } = useQuery(
    listingQueries.byService(mode, zoneId, ids, filter),
  );
  const rows = useMemo(() => proListingRows(kept, data), [kept, data]);
  return { rows, pending: ids.length > 0 && isPending, error, refetch };
}
