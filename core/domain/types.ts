/** An instant as callers happen to hold it: a date, milliseconds since the epoch or ISO 8601 text. */
export type Instant = Date | number | string;

export type Locale = 'fr' | 'ar' | 'en' | 'es';

export type Tone = 'neutral' | 'info' | 'success' | 'warning' | 'danger' | 'premium';

export type BookingStatus =
  | 'pending'
  | 'accepted'
  | 'rejected'
  | 'expired'
  | 'in_progress'
  | 'completed'
  | 'cancelled'
  | 'disputed'
  | 'unconfirmed';

export type SettlementStatus =
  'not_due' | 'awaiting_cash_declaration' | 'cash_declared' | 'settled' | 'on_hold' | 'void';

export type ProfessionalKind = 'home' | 'salon' | 'both';

/** Where a service is done; "pro" is at the professional's own place only. */
export type PlaceType = 'client' | 'map' | 'pro' | 'pro_or_client' | 'pro_or_map';

export interface GeoPoint {
  latitude: number;
  longitude: number;
}

/** French is the record's own fields; a missing language or field shows the French text. */
export type Translations<Field extends string> = {
  [Language in Exclude<Locale, 'fr'>]?: { [Name in Field]?: string };
};

export interface Zone {
  id: string;
  slug: string;
  name: string;
  /** The `id` of a `City`. */
  city: string;
  travel_fee_cents: number;
  is_active: boolean;
  sort_order: number;
  translations: Translations<'name'>;
  center_latitude: number | null;
  center_longitude: number | null;
  radius_m: number | null;
}

export interface Category {
  id: string;
  slug: string;
  name: string;
  description: string;
  /** A glyph of the outline icon set. */
  icon: string;
  image_path: string | null;
  is_active: boolean;
  /** Not yet open to clients, but professionals may already sign up in it. */
  pro_signup_open: boolean;
  custom_offers_enabled: boolean;
  /** When absent, `RECURRENCE_CATEGORY_SLUGS` decides. */
  recurrence_allowed?: boolean;
  sort_order: number;
  translations: Translations<'name' | 'description' | 'keywords'>;
}

export type ServiceTier = 'standard' | 'premium';
export type PricingType = 'fixed' | 'per_unit';

export type ServiceTextField =
  | 'name'
  | 'short_description'
  | 'description'
  | 'conditions'
  | 'includes'
  | 'excludes'
  | 'supplies';

export interface Service {
  id: string;
  category_id: string;
  slug: string;
  name: string;
  short_description: string;
  description: string;
  conditions: string;
  includes: string;
  excludes: string;
  supplies: string;
  tier: ServiceTier;
  pricing_type: PricingType;
  /** A French singular noun for "per_unit", null for "fixed". */
  unit_label: string | null;
  base_price_cents: number;
  min_price_cents: number;
  max_price_cents: number;
  /** The average observed price; null when nobody has observed one. */
  reference_price_cents: number | null;
  min_quantity: number;
  max_quantity: number;
  /** Of the whole service when "fixed", of one unit when "per_unit". */
  duration_minutes: number;
  travel_fee_cents: number;
  is_popular: boolean;
  is_active: boolean;
  is_technical_visit: boolean;
  salon_available: boolean;
  /** When absent, `placeOf` derives it from `salon_available`. */
  location_type?: PlaceType | null;
  /** Set on a professional's own service, which is not part of the catalogue. */
  owner_professional_id?: string | null;
  sort_order: number;
  translations: Translations<ServiceTextField>;
}

/**
 * One weekly opening window: weekday 0 is Sunday, times are "HH:MM" (the backend adds seconds),
 * "24:00" is the next midnight. A window past midnight is stored as two.
 */
export interface AvailabilityWindow {
  weekday: number;
  start_time: string;
  end_time: string;
}

export interface Slot {
  slot_start: string;
  slot_end: string;
}

/** The texts of one feature, kept outside the dictionaries. */
export type FeatureTexts<Texts> = Readonly<Record<Locale, Texts>>;
