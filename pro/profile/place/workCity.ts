import {
  cityForPoint,
  cityOf,
  DEFAULT_CITY,
  openCities,
  zonesOfCity,
  type City,
  type CityId,
} from '@/core/domain/cities';
import { nearestZone } from '@/core/domain/geometry';
import type { GeoPoint, Zone } from '@/core/domain/types';

/** What is wrong with a pin: it lies in an open city that was not chosen, or in one not yet open. */
export type PinIssue = { kind: 'other'; city: City } | { kind: 'closed' };

export function pinIssue(
  zones: readonly Zone[],
  cityId: string,
  pin: GeoPoint | null,
): PinIssue | null {
  if (!pin || zones.length === 0) return null;
  const city = cityForPoint(pin);
  if (!city) return null;
  if (!openCities(zones).includes(city)) return { kind: 'closed' };
  return city.id === cityId ? null : { kind: 'other', city };
}

/** The zone of a place that receives clients. A pin between the zones gets the nearest. */
export function salonZoneFor(
  zones: readonly Zone[],
  cityId: string,
  pin: GeoPoint | null,
  multi: boolean,
): Zone | null {
  if (!pin || pinIssue(zones, cityId, pin)) return null;
  return nearestZone(multi ? zonesOfCity(zones, cityId) : zones, pin);
}

export interface StoredPlaces {
  zones: readonly Zone[];
  salonZoneId: string | null;
  /** Where the pin was when the panel opened. */
  firstPin: GeoPoint | null;
  /** Covered now. */
  zoneIds: readonly string[];
}

/** Where the professional works, as far as the stored file tells. */
export function derivedCity({ zones, salonZoneId, firstPin, zoneIds }: StoredPlaces): CityId {
  const salonCity = zones.find(({ id }) => id === salonZoneId)?.city;
  if (salonCity) return cityOf(salonCity).id;
  const pinCity = firstPin && cityForPoint(firstPin);
  if (pinCity) return pinCity.id;
  const coveredCity = zones.find(({ id }) => zoneIds.includes(id))?.city;
  return coveredCity ? cityOf(coveredCity).id : DEFAULT_CITY;
}

/** Only an open city can be worked in. */
export function openWorkCity(wanted: CityId, open: readonly City[]): CityId {
  const ids = open.map(({ id }) => id);
  if (ids.length > 1 && ids.includes(wanted)) return wanted;
  const [first = DEFAULT_CITY] = ids;
  return ids.includes(DEFAULT_CITY) ? DEFAULT_CITY : first;
}
