import type { AvailabilityWindow, ProfessionalKind, Service } from '@/core/domain/types';

/** Only approved professionals appear in public reads. */
export type ProfessionalStatus = 'draft' | 'pending' | 'approved' | 'rejected' | 'suspended';

export interface Professional {
  /** The same as the profile's. */
  id: string;
  display_name: string;
  bio: string;
  years_experience: number | null;
  /** In the public bucket `pro-avatars`, or an image address: ask `proAvatarUrl`. */
  avatar_path: string | null;
  status: ProfessionalStatus;
  status_reason: string | null;
  /** Missing: home. */
  kind?: ProfessionalKind | null;
  /** None while the file is a draft. */
  public_slug: string | null;
  /** The professional's own pause switch. */
  accepting_requests: boolean;
  premium_eligible: boolean;
  rating_avg: number;
  rating_count: number;
  completed_count: number;
  submitted_at: string | null;
  approved_at: string | null;
  created_at: string;
  is_demo?: boolean;
  salon_address_line1?: string | null;
  salon_address_details?: string | null;
  salon_latitude?: number | null;
  salon_longitude?: number | null;
  salon_zone_id?: string | null;
  travel_radius_km?: number | null;
  /** One of `MIN_LEAD_CHOICES`, or null for the platform's rule alone. */
  min_lead_minutes?: number | null;
  /** Only false makes a client's move of an accepted booking wait for an answer. */
  reschedule_auto?: boolean;
  team_choice_enabled?: boolean;
  /** The exact base point: only in the professional's own file and the back office. */
  base_latitude?: number | null;
  base_longitude?: number | null;
}

export interface ProfessionalPrivate {
  professional_id: string;
  legal_name: string;
  phone: string;
  national_id_number: string | null;
  business_address: string | null;
  tax_identifier: string | null;
  current_tool?: string | null;
}

export type DocumentType = 'identity' | 'address_proof' | 'qualification' | 'insurance' | 'other';

export interface ProfessionalDocument {
  id: string;
  professional_id: string;
  doc_type: DocumentType;
  /** In the private bucket `professional-documents`. */
  storage_path: string;
  file_name: string;
  status: 'pending' | 'approved' | 'rejected';
  review_note: string | null;
  created_at: string;
}

export interface GalleryPhoto {
  id: string;
  professional_id: string;
  /** In the public bucket `pro-gallery`, or an image address: ask `proGalleryUrl`. */
  storage_path: string;
  caption: string;
  position: number;
  status: 'pending' | 'published' | 'rejected';
  reject_reason: string | null;
  created_at: string;
  reported_at?: string | null;
  report_reason?: string | null;
}

/** A professional's price for a catalogue service; its id is what quotes and bookings name. */
export interface ServiceOffer {
  id: string;
  professional_id: string;
  service_id: string;
  price_cents: number;
  is_active: boolean;
  rebook_after_days?: number | null;
  recurrence_allowed?: boolean;
}

export type OfferWithService = ServiceOffer & { service: Service };

export interface AvailabilityRow extends AvailabilityWindow {
  id: string;
  professional_id: string;
}

/** A day off. */
export interface AvailabilityException {
  professional_id: string;
  day: string;
}

/** The professional's own file. */
export interface ProDossier {
  professional: Professional;
  private: ProfessionalPrivate | null;
  documents: ProfessionalDocument[];
  zone_ids: string[];
  /** Active or not. */
  services: ServiceOffer[];
  availability: AvailabilityRow[];
  /** Days off. */
  exceptions: string[];
}

/** What every public page of a professional shows. */
export interface ProfessionalWithOffers {
  professional: Professional;
  /** The active ones. */
  offers: OfferWithService[];
  zone_ids: string[];
}
