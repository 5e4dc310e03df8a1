import {
  cityForPoint,
  cityOf,
  DEFAULT_CITY,
  isCity,
  openCities,
  type CityId,
} from '@/core/domain/cities';
import type { GeoPoint, Zone } from '@/core/domain/types';

/** The open city that the client is in: where the phone is, else where their address is. */
export function resolveCity(
  zones: readonly Pick<Zone, 'id' | 'city' | 'is_active'>[],
  phonePoint: GeoPoint | null,
  addressZoneId: string | null = null,
): CityId {
  const open = openCities(zones).map(({ id }) => id);
  const fallback = open.includes(DEFAULT_CITY) ? DEFAULT_CITY : (open[0] ?? DEFAULT_CITY);
  if (open.length <= 1) return fallback;

  const text = phonePoint
    ? cityForPoint(phonePoint)?.id
    : zones.find(({ id }) => id === addressZoneId)?.city;
  if (!isCity(text)) return fallback;
  const { id } = cityOf(text);
  return open.includes(id) ? id : fallback;
}
