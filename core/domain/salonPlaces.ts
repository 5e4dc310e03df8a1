import { compareNames, numberFormatter } from '@/core/domain/formatters';
import { distanceM } from '@/core/domain/geometry';
import { orderQuantity } from '@/core/domain/orderQuantity';
import type { GeoPoint, Service } from '@/core/domain/types';

/** A salon in the salon search, with all its services that match. */
export interface SalonPlace {
  professional_id: string;
  display_name: string;
  avatar_path: string | null;
  rating_avg: number;
  rating_count: number;
  completed_count: number;
  address_line1: string | null;
  zone_name: string | null;
  latitude: number | null;
  longitude: number | null;
  category_ids: string[];
  min_price_cents: number;
}

/** A salon as the listing of one service gives it, with its price for one unit. */
export type SalonRow = Omit<SalonPlace, 'category_ids' | 'min_price_cents'> & {
  price_cents: number;
};

export interface SalonResult {
  service: Pick<Service, 'category_id' | 'pricing_type' | 'min_quantity'>;
  salons?: readonly SalonRow[] | null;
}

/** One entry for each salon, from the listings of several services. */
export function groupSalons(results: readonly SalonResult[]): SalonPlace[] {
  const places = new Map<string, SalonPlace>();
  for (const { service, salons } of results) {
    const quantity = orderQuantity(service);
    for (const row of salons ?? []) {
      const price = row.price_cents * quantity;
      const place = places.get(row.professional_id);
      if (place) {
        if (!place.category_ids.includes(service.category_id)) {
          place.category_ids.push(service.category_id);
        }
        place.min_price_cents = Math.min(place.min_price_cents, price);
      } else {
        places.set(row.professional_id, {
          professional_id: row.professional_id,
          display_name: row.display_name,
          avatar_path: row.avatar_path,
          rating_avg: row.rating_avg,
          rating_count: row.rating_count,
          completed_count: row.completed_count,
          address_line1: row.address_line1,
          zone_name: row.zone_name,
          latitude: row.latitude,
          longitude: row.longitude,
          category_ids: [service.category_id],
          min_price_cents: price,
        });
      }
    }
  }
  return [...places.values()];
}

type RankedFields = Pick<
  SalonPlace,
  'display_name' | 'rating_avg' | 'rating_count' | 'latitude' | 'longitude'
>;

export interface RankedSalon<Place> {
  place: Place;
  /** Null when either end is unknown. */
  distance_m: number | null;
}

/** Nearest first, salons without a known position last; without an origin, most reviewed first. */
export function rankSalons<Place extends RankedFields = SalonPlace>(
  places: readonly Place[],
  origin?: GeoPoint | null,
): RankedSalon<Place>[] {
  return places
    .map((place) => ({ place, distance_m: distanceTo(place, origin) }))
    .sort(
      (a, b) =>
        compare(a.distance_m ?? Infinity, b.distance_m ?? Infinity) ||
        b.place.rating_count - a.place.rating_count ||
        b.place.rating_avg - a.place.rating_avg ||
        compareNames(a.place.display_name, b.place.display_name),
    );
}

// Not a subtraction: two unknown distances would give NaN.
const compare = (a: number, b: number): number => (a < b ? -1 : a > b ? 1 : 0);

function distanceTo(
  { latitude, longitude }: Pick<SalonPlace, 'latitude' | 'longitude'>,
  origin?: GeoPoint | null,
): number | null {
  if (!origin || typeof latitude !== 'number' || typeof longitude !== 'number') return null;
  return distanceM(origin, { latitude, longitude });
}

export function formatDistance(metres: number, locale: string): string {
  const arabic = locale === 'ar';
  if (metres < 1000) {
    return `${Math.max(10, Math.round(metres / 10) * 10)} ${arabic ? 'م' : 'm'}`;
  }
  const km = metres < 10_000 ? Math.round(metres / 100) / 10 : Math.round(metres / 1000);
  const format = numberFormatter(arabic || locale === 'en' ? 'en-GB' : 'fr-FR');
  return `${format.format(km)} ${arabic ? 'كم' : 'km'}`;
}
