import { zones as referenceZones } from '@/core/domain/catalog/zones';
import type { GeoPoint, Zone } from '@/core/domain/types';

const EARTH_DIAMETER_M = 12_742_000;
const toRadians = (degrees: number): number => (degrees * Math.PI) / 180;

export function distanceM(a: GeoPoint, b: GeoPoint): number {
  const halfLatitude = toRadians(b.latitude - a.latitude) / 2;
  const halfLongitude = toRadians(b.longitude - a.longitude) / 2;
  const h =
    Math.sin(halfLatitude) ** 2 +
    Math.cos(toRadians(a.latitude)) *
      Math.cos(toRadians(b.latitude)) *
      Math.sin(halfLongitude) ** 2;
  return EARTH_DIAMETER_M * Math.asin(Math.min(1, Math.sqrt(h)));
}

/** What places a zone on the map; rows that lack it take it from the reference zone. */
export type PlacedZone = Pick<Zone, 'slug' | 'is_active'> &
  Partial<Pick<Zone, 'center_latitude' | 'center_longitude' | 'radius_m'>>;

interface Distance<Z> {
  zone: Z;
  distance: number;
  radius: number;
}

const referenceBySlug = new Map(referenceZones.map((zone) => [zone.slug, zone]));

/** How far each usable zone's centre is, in the order given. */
function distancesFrom<Z extends PlacedZone>(zones: readonly Z[], point: GeoPoint): Distance<Z>[] {
  return zones.flatMap((zone) => {
    const reference = referenceBySlug.get(zone.slug);
    const latitude = zone.center_latitude ?? reference?.center_latitude;
    const longitude = zone.center_longitude ?? reference?.center_longitude;
    if (!zone.is_active || latitude === undefined || longitude === undefined) return [];
    const radius = zone.radius_m ?? reference?.radius_m ?? 0;
    return [{ zone, radius, distance: distanceM(point, { latitude, longitude }) }];
  });
}

/** The first of those with the least value. */
function leastBy<T>(items: readonly T[], valueOf: (item: T) => number): T | undefined {
  let least: T | undefined;
  for (const item of items) {
    if (least === undefined || valueOf(item) < valueOf(least)) least = item;
  }
  return least;
}

/** Zones are drawn as circles that leave gaps, so a zone reaches half its radius further. */
const REACH = 1.5;

function holding<Z>(distances: readonly Distance<Z>[]): Z | null {
  const candidates = distances.filter(
    ({ radius, distance }) => radius > 0 && distance <= REACH * radius,
  );
  // Relative to its size, so that a small zone inside a large one wins near its own centre.
  return leastBy(candidates, ({ distance, radius }) => distance / radius)?.zone ?? null;
}

export const zoneForPoint = <Z extends PlacedZone>(
  zones: readonly Z[],
  point: GeoPoint,
): Z | null => holding(distancesFrom(zones, point));

/** The zone that holds the point, else the one whose centre is nearest. */
export function nearestZone<Z extends PlacedZone>(zones: readonly Z[], point: GeoPoint): Z | null {
  const distances = distancesFrom(zones, point);
  return holding(distances) ?? leastBy(distances, ({ distance }) => distance)?.zone ?? null;
}

/** The zones centred within 1 to 30 km of the point, and the one that holds it. */
export function zonesWithin<Z extends PlacedZone>(
  zones: readonly Z[],
  point: GeoPoint,
  km: number,
): Z[] {
  const limit = Math.min(30, Math.max(1, km)) * 1000;
  const distances = distancesFrom(zones, point);
  const within = distances.filter(({ distance }) => distance <= limit).map(({ zone }) => zone);
  const own = holding(distances);
  return own && !within.includes(own) ? [...within, own] : within;
}
