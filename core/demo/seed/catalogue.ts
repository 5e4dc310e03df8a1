/*
 * Converts the reference catalogue into the rows that the demo's tables hold. Prices in dirhams
 * become whole centimes, nested services become a flat list that points to categories by id, and
 * fields that the reference lacks get fixed values. Ids are built from slugs, so changing a slug
 * changes the row's id.
 */
import { ReferenceCatalog } from '@/core/domain/catalog/ReferenceCatalog';
import { demoId } from '@/core/domain/ids';
import { RECURRENCE_CATEGORY_SLUGS } from '@/core/domain/series';
import type { Category, Service, Zone } from '@/core/domain/types';
import { clone, without } from '../store/rows';

export interface SeedCatalogue {
  zones: Zone[];
  categories: Category[];
  services: Service[];
}

/**
 * Rounding is needed because the product may fall just beside a whole number: 19.99 * 100 gives
 * 1998.9999999999998, which becomes 1999.
 */
export const centimes = (dirhams: number): number => Math.round(dirhams * 100);

/** The reference catalogue as the backend's rows. */
export function buildCatalog(): SeedCatalogue {
  // The fee in dirhams is taken out first, so the row carries it in centimes alone.
  const zones = ReferenceCatalog.zones.map(({ travel_fee_dh, ...zone }): Zone => ({
    id: demoId(`zone:${zone.slug}`),
    ...clone(zone),
    city: 'Marrakech',
    travel_fee_cents: centimes(travel_fee_dh),
    is_active: true,
  }));

  const categories = ReferenceCatalog.categories.map((category): Category => ({
    id: demoId(`category:${category.slug}`),
    ...clone(without(category, 'services')),
    image_path: null,
    is_active: true,
    pro_signup_open: false,
    custom_offers_enabled: false,
    recurrence_allowed: RECURRENCE_CATEGORY_SLUGS.includes(category.slug),
  }));

  // Both lists come from the same array in the same order, so index `i` finds the service's own
  // category.
  const services = ReferenceCatalog.categories.flatMap((category, i) =>
    category.services.map((entry): Service => {
      const {
        base_price_dh,
        min_price_dh,
        max_price_dh,
        reference_price_dh,
        travel_fee_dh,
        ...service
      } = entry;
      // A reference price that is absent or 0 becomes null. The fields after the spread win over
      // the entry's own, so a missing is_technical_visit ends up false.
      return {
        id: demoId(`service:${service.slug}`),
        category_id: categories[i]?.id ?? '',
        ...clone(service),
        base_price_cents: centimes(base_price_dh),
        min_price_cents: centimes(min_price_dh),
        max_price_cents: centimes(max_price_dh),
        reference_price_cents: reference_price_dh ? centimes(reference_price_dh) : null,
        travel_fee_cents: centimes(travel_fee_dh),
        is_active: true,
        is_technical_visit: service.is_technical_visit === true,
        salon_available: service.salon_available,
      };
    }),
  );

  return { zones, categories, services };
}
