import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import { useAuth } from '@/account/session';
import { cityOf, openCities, type City, type CityId } from '@/core/domain/cities';
import type { Zone } from '@/core/domain/types';

import { placeQueries } from './placeQueries';
import { resolveCity } from './resolveCity';
import { useZone } from './ZoneContext';

export interface ClientCity {
  city: City;
  /** The cities that have an active zone. */
  open: City[];
  multi: boolean;
  /** The city that listings are asked for; absent while only one is open. */
  filter?: CityId;
}

const noZones: Zone[] = [];

export function useCity(): ClientCity {
  const { zoneId, phonePoint, forgetPlace } = useZone();
  const { data: zones = noZones } = useQuery(placeQueries.zones());
  const addressZoneId = useAddressZone();

  const open = useMemo(() => openCities(zones), [zones]);
  const multi = open.length > 1;
  const cityId = resolveCity(zones, phonePoint, addressZoneId);

  const zoneCity = zones.find(({ id }) => id === zoneId)?.city;
  const hasMoved =
    phonePoint !== null && multi && zoneCity !== undefined && cityOf(zoneCity).id !== cityId;
  useEffect(() => {
    if (hasMoved) forgetPlace();
  }, [hasMoved, forgetPlace]);

  return useMemo(
    () => ({ city: cityOf(cityId), open, multi, ...(multi && { filter: cityId }) }),
    [cityId, open, multi],
  );
}

function useAddressZone(): string | null {
  const { profile } = useAuth();
  const { data } = useQuery({ ...placeQueries.addresses(), enabled: profile !== null });
  if (!profile) return null;
  const address = data?.find(({ is_default }) => is_default) ?? data?.[0];
  return address?.zone_id ?? profile.default_zone_id ?? null;
}
