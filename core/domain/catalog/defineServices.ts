import type { Terms } from './terms';
import type { CatalogService, CatalogServiceTexts, UnitLabel } from './types';

type Texts = Omit<CatalogServiceTexts, 'conditions'>;

export interface ServiceDraft {
  slug: string;
  /** In whole dirhams, as everywhere in the catalogue: the listed price and its bounds. */
  price: { base: number; min: number; max: number };
  /** The bounds are a range of our own: no survey gave an average price to show. */
  isUnsurveyed?: true;
  /** Without it the service has one fixed price. */
  unit?: { label: UnitLabel; max: number };
  minutes: number;
  travel_fee_dh?: number;
  is_popular?: true;
  is_technical_visit?: true;
  /** The place in the list, unless given. */
  sort_order?: number;
  terms: Terms;
  fr: Texts;
  ar: Texts;
  en: Texts;
  es: Texts;
}

/** Writes out the entries of one trade, whose services are all offered at a salon or none. */
export function defineServices(
  trade: { salon_available: boolean },
  drafts: readonly ServiceDraft[],
): readonly CatalogService[] {
  return drafts.map((draft, index) => ({
    slug: draft.slug,
    ...draft.fr,
    conditions: draft.terms.fr,
    tier: 'standard',
    pricing_type: draft.unit ? 'per_unit' : 'fixed',
    unit_label: draft.unit?.label ?? null,
    base_price_dh: draft.price.base,
    min_price_dh: draft.price.min,
    max_price_dh: draft.price.max,
    ...(!draft.isUnsurveyed && { reference_price_dh: draft.price.base }),
    min_quantity: 1,
    max_quantity: draft.unit?.max ?? 1,
    duration_minutes: draft.minutes,
    travel_fee_dh: draft.travel_fee_dh ?? 0,
    is_popular: draft.is_popular ?? false,
    ...(draft.is_technical_visit && { is_technical_visit: true }),
    salon_available: trade.salon_available,
    sort_order: draft.sort_order ?? index,
    translations: {
      ar: { ...draft.ar, conditions: draft.terms.ar },
      en: { ...draft.en, conditions: draft.terms.en },
      es: { ...draft.es, conditions: draft.terms.es },
    },
  }));
}
