import type { SalonListing } from '@/core/api/records';
import { distanceM } from '@/core/domain/geometry';
import type { GeoPoint } from '@/core/domain/types';

export interface SalonAtDistance {
  salon: SalonListing;
  /** Null for a salon that has not said where it is. */
  point: GeoPoint | null;
  metres: number | null;
}

/** Nearest first; at the same distance in the order given. */
export function salonsByDistance(
  salons: readonly SalonListing[],
  from: GeoPoint,
): SalonAtDistance[] {
  return salons
    .map((salon) => {
      const { latitude, longitude } = salon;
      const point = latitude === null || longitude === null ? null : { latitude, longitude };
      return { salon, point, metres: point && distanceM(from, point) };
    })
    .sort((a, b) => {
      if (a.metres === null || b.metres === null) {
        return Number(a.metres === null) - Number(b.metres === null);
      }
      return a.metres - b.metres;
    });
}
