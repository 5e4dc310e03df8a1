/*
 * Keeps the table of cities and finds entries in it from a text, a position or a list of zones.
 * The lookups all read `CITIES`, so a new city needs an entry there and its id in `CityId`. Text
 * may be a slug or an id in any case, whereas zones must hold the id exactly.
 */
import { distanceM } from '@/core/domain/geometry';
import type { GeoPoint, Locale, Zone } from '@/core/domain/types';

export type CityId = 'Marrakech' | 'Rabat';

export interface City {
  /** What the `city` of a zone holds. */
  id: CityId;
  slug: string;
  names: Readonly<Record<Locale, string>>;
  center: GeoPoint;
  /**
   * In metres from `center`; `cityForPoint` finds no city for a point beyond it.
   */
  radiusM: number;
  /** Whether the catalogue's reference prices are averages observed in this city. */
  observedPrices: boolean;
}

export const MARRAKECH_CENTER: GeoPoint = { latitude: 31.6258, longitude: -7.9891 };

/**
 * Has its own name so that `cityOf` can fall back on it without a lookup that might give
 * undefined.
 */
const marrakech: City = {
  id: 'Marrakech',
  slug: 'marrakech',
  names: { fr: 'Marrakech', ar: 'مراكش', en: 'Marrakech', es: 'Marrakech' },
  center: MARRAKECH_CENTER,
  radiusM: 25_000,
  observedPrices: true,
};

export const CITIES: readonly City[] = [
  marrakech,
  {
    id: 'Rabat',
    slug: 'rabat',
    names: { fr: 'Rabat', ar: 'الرباط', en: 'Rabat', es: 'Rabat' },
    center: { latitude: 34.0209, longitude: -6.8416 },
    radiusM: 20_000,
    observedPrices: false,
  },
];

export const DEFAULT_CITY: CityId = 'Marrakech';

function findCity(text: string | null | undefined): City | undefined {
  // Null or missing text becomes undefined, which equals no slug or id.
  const wanted = text?.trim().toLowerCase();
  return CITIES.find(({ slug, id }) => slug === wanted || id.toLowerCase() === wanted);
}

/**
 * Unknown text gives Marrakech too; `isCity` tells the two cases apart.
 */
export const cityOf = (text?: string | null): City => findCity(text) ?? marrakech;

export const isCity = (text?: string | null): boolean => findCity(text) !== undefined;

/** The nearest city that reaches as far as the point. */
export function cityForPoint(point: GeoPoint): City | null {
  let nearest: { city: City; distance: number } | null = null;
  for (const city of CITIES) {
    const distance = distanceM(point, city.center);
    // The edge of the radius still counts, and at equal distances the city listed first stays.
    if (distance <= city.radiusM && (!nearest || distance < nearest.distance)) {
      nearest = { city, distance };
    }
  }
  return nearest?.city ?? null;
}

export const zonesOfCity = <Z extends Pick<Zone, 'city'>>(
  zones: readonly Z[],
  cityId: string,
): Z[] => zones.filter((zone) => zone.city === cityId);

/** A city opens with its first active zone. */
export const openCities = (zones: readonly Pick<Zone, 'city' | 'is_active'>[]): City[] =>
  CITIES.filter(({ id }) => zones.some((zone) => zone.is_active && zone.city === id));
