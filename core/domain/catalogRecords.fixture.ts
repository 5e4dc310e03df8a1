/*
 * Reshapes `ReferenceCatalog` into flat `Category` and `Service` records for tests. Services point
 * to their category by its slug, which is also the category's id here.
 */
import { ReferenceCatalog } from '@/core/domain/catalog/ReferenceCatalog';
import type { Category, Service } from '@/core/domain/types';

/** The real catalogue as the backend serves it, its slugs standing for the ids. */
export const categories: readonly Category[] = ReferenceCatalog.categories.map((category) => ({
  ...category,
  id: category.slug,
  image_path: null,
  is_active: true,
  pro_signup_open: false,
  custom_offers_enabled: false,
}));

/**
 * Amounts in dirhams become cents, so 150 gives 15000. The optional visit flag becomes a plain
 * boolean, and the reference price is null throughout.
 */
export const services: readonly Service[] = ReferenceCatalog.categories.flatMap((category) =>
  category.services.map((service) => ({
    ...service,
    id: service.slug,
    category_id: category.slug,
    base_price_cents: service.base_price_dh * 100,
    min_price_cents: service.min_price_dh * 100,
    max_price_cents: service.max_price_dh * 100,
    reference_price_cents: null,
    travel_fee_cents: service.travel_fee_dh * 100,
    is_active: true,
    is_technical_visit: service.is_technical_visit ?? false,
  })),
);
