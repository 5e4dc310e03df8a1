import type { Locale } from '@/core/domain/types';

/** French is the record's own text: only the other languages are translations. */
export type TranslationLocale = Exclude<Locale, 'fr'>;

export interface CatalogZone {
  readonly slug: string;
  readonly name: string;
  readonly travel_fee_dh: number;
  readonly sort_order: number;
  /** English and Spanish readers see the French name. */
  readonly translations: { readonly ar: { readonly name: string } };
  readonly center_latitude: number;
  readonly center_longitude: number;
  readonly radius_m: number;
}

export interface CatalogCategoryTexts {
  readonly name: string;
  readonly description: string;
}

export interface CatalogCategory extends CatalogCategoryTexts {
  readonly slug: string;
  readonly icon: string;
  readonly sort_order: number;
  readonly services: readonly CatalogService[];
  readonly translations: {
    /** `keywords`: what people type when they look for the trade, Moroccan Arabic included. */
    readonly ar: CatalogCategoryTexts & { readonly keywords: string };
    readonly en: CatalogCategoryTexts;
    readonly es: CatalogCategoryTexts;
  };
}

export interface CatalogServiceTexts {
  readonly name: string;
  readonly short_description: string;
  readonly description: string;
  readonly conditions: string;
  readonly includes: string;
  readonly excludes: string;
  readonly supplies: string;
}

export type UnitLabel = 'luminaire' | 'point' | 'meuble' | 'élément' | 'heure' | 'appareil';

export interface CatalogService extends CatalogServiceTexts {
  readonly slug: string;
  readonly tier: 'standard' | 'premium';
  readonly pricing_type: 'fixed' | 'per_unit';
  readonly unit_label: UnitLabel | null;
  readonly base_price_dh: number;
  readonly min_price_dh: number;
  readonly max_price_dh: number;
  /** The average price observed; absent when the bounds are a hypothetical range. */
  readonly reference_price_dh?: number;
  readonly min_quantity: number;
  readonly max_quantity: number;
  readonly duration_minutes: number;
  readonly travel_fee_dh: number;
  readonly is_popular: boolean;
  readonly is_technical_visit?: true;
  readonly salon_available: boolean;
  readonly sort_order: number;
  readonly translations: Readonly<Record<TranslationLocale, CatalogServiceTexts>>;
}

export interface Catalog {
  readonly _note: string;
  readonly zones: readonly CatalogZone[];
  readonly categories: readonly CatalogCategory[];
}
