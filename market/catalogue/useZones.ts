import { useQuery } from '@tanstack/react-query';

import { placeQueries } from '@/market/place/placeQueries';
import { useZone } from '@/market/place/ZoneContext';
import type { Zone } from '@/core/domain/types';

const noZones: Zone[] = [];

/** The zones, and the one that the client is in. */
export function useZones() {
  const { zoneId } = useZone();
  const { data: zones = noZones, isSuccess: loaded } = useQuery(placeQueries.zones());
  return { zones, zone: zones.find(({ id }) => id === zoneId) ?? null, loaded };
}
