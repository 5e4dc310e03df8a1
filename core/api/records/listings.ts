import type { Professional } from './professional';

/** The fields that every listing has; the others may be missing. */
export type ListedProfessional = Partial<Professional> &
  Pick<
    Professional,
    'id' | 'display_name' | 'rating_avg' | 'rating_count' | 'kind' | 'avatar_path'
  >;

/** One professional's offer for a service. */
export interface OfferListing<Pro extends ListedProfessional = ListedProfessional> {
  /** The offer's id, which quotes and bookings name. */
  professional_service_id: string;
  price_cents: number;
  professional: Pro;
}

/** A salon that does a service at its own place. */
export interface SalonListing {
  professional_id: string;
  display_name: string;
  bio: string;
  avatar_path: string | null;
  rating_avg: number;
  rating_count: number;
  completed_count: number;
  address_line1: string | null;
  address_details: string | null;
  latitude: number | null;
  longitude: number | null;
  zone_id: string | null;
  zone_name: string | null;
  city: string | null;
  professional_service_id: string;
  price_cents: number;
  min_lead_minutes: number | null;
}

export interface ProListings {
  home: OfferListing;
  salon: SalonListing;
}

export interface OfferSummary {
  min_price_cents: number;
  offers: number;
}
