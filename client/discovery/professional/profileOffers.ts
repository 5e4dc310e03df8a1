import type { LocationMode } from '@/market/place/locationMode';
import type { OfferWithService } from '@/core/api/records';
import { hasPracticePlace, placeOf, type PracticePlace } from '@/core/domain/places';
import { travelsToClients } from '@/core/domain/professionalKind';

export interface ProfileOffers {
  mode: LocationMode;
  /** Bookable in the mode, those of the wanted category first. */
  shown: OfferWithService[];
  hasHome: boolean;
  hasSalon: boolean;
}

/** What a client can book on a professional's page, and where. */
export function profileOffers(
  professional: PracticePlace,
  offers: readonly OfferWithService[],
  wanted: LocationMode,
  categoryId?: string,
): ProfileOffers {
  const listed = offers.filter(
    ({ is_active, service }) => is_active && service.is_active && !service.is_technical_visit,
  );
  const salon = hasPracticePlace(professional)
    ? listed.filter(({ service }) => service.salon_available)
    : [];
  const home = travelsToClients(professional.kind)
    ? listed.filter(({ service }) => placeOf(service) !== 'pro')
    : [];

  const mode = home.length > 0 && (wanted === 'home' || salon.length === 0) ? 'home' : 'salon';
  const bookable = mode === 'home' ? home : salon;
  const isWanted = ({ service }: OfferWithService) => service.category_id === categoryId;
  return {
    mode,
    shown: [...bookable.filter(isWanted), ...bookable.filter((offer) => !isWanted(offer))],
    hasHome: home.length > 0,
    hasSalon: salon.length > 0,
  };
}

export interface OfferFamily {
  /** The category's. */
  id: string;
  items: OfferWithService[];
}

/** The offers by category, in the order in which the categories first occur. */
export function offerFamilies(offers: readonly OfferWithService[]): OfferFamily[] {
  const families = new Map<string, OfferFamily>();
  for (const offer of offers) {
    const id = offer.service.category_id;
    const family = families.get(id);
    if (family) family.items.push(offer);
    else families.set(id, { id, items: [offer] });
  }
  return [...families.values()];
}

/** The cheapest offer, of the wanted category if it has any; the first of equals. */
export function lowestOffer(
  shown: readonly OfferWithService[],
  categoryId?: string,
): OfferWithService | undefined {
  const wanted = shown.filter(({ service }) => service.category_id === categoryId);
  const candidates = wanted.length > 0 ? wanted : shown;
  return candidates.reduce<OfferWithService | undefined>(
    (lowest, offer) => (lowest && lowest.price_cents <= offer.price_cents ? lowest : offer),
    undefined,
  );
}
