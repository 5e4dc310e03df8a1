import type { OfferListing, SalonListing } from '@/core/api/records';

export interface RequestedOffer {
  priceCents: number;
  professionalId: string;
  professionalName: string;
  minLeadMinutes: number | null;
  /** Where the client goes; null when the professional comes. */
  salon: SalonListing | null;
}

/** The offer that the client asks for, among those that can still be booked. */
export function requestedOffer(
  offerId: string,
  listings: readonly (OfferListing | SalonListing)[] | undefined,
): RequestedOffer | null {
  const found = listings?.find((row) => row.professional_service_id === offerId);
  if (!found) return null;
  if ('professional' in found) {
    const { id, display_name, min_lead_minutes = null } = found.professional;
    return {
      priceCents: found.price_cents,
      professionalId: id,
      professionalName: display_name,
      minLeadMinutes: min_lead_minutes,
      salon: null,
    };
  }
  return {
    priceCents: found.price_cents,
    professionalId: found.professional_id,
    professionalName: found.display_name,
    // Salons are held to the common rule alone.
    minLeadMinutes: null,
    salon: found,
  };
}
