/*
 * Checks whether a client may book an offer and works out its price. A request passes from the
 * offer to its service, category and professional, then to the place and zone, the quantity and
 * last the promotion; each step needs the rows found before it. Pricing is a separate step without
 * these checks, for callers that already hold approved rows. Nothing is written to the store, so a
 * quote neither reserves a slot nor uses up a promotion.
 */
import type {
  Address,
  LocationMode,
  Professional,
  Promotion,
  Quote,
  QuoteRequest,
  ServiceOffer,
} from '@/core/api/records';
import { distanceM } from '@/core/domain/geometry';
import { toMs } from '@/core/domain/instants';
import { hasPracticePlace } from '@/core/domain/places';
import { computePrice, isPriceWithinBounds } from '@/core/domain/pricing';
import type { Category, Service, Zone } from '@/core/domain/types';
import type { DemoTables } from '../store/DemoTables';
import { fail } from '../store/fail';
import { commissionRate } from './commissionRate';

/** A quote with what only the backend knows. */
export interface PricedQuote extends Quote {
  commission_rate_bps: number;
  commission_cents: number;
  promotion_id: string | null;
}

/** Prices a request; the first rule that it breaks is the answer's code. */
export function quote(
  store: DemoTables,
  clientId: string,
  { offerId, addressId, quantity, promoCode }: QuoteRequest,
): PricedQuote {
  // Missing and inactive rows are treated alike here and in the next two lookups, and a missing
  // category answers with the service's code.
  const offer =
    store.proServices.find((row) => row.id === offerId && row.is_active) ??
    fail('OFFER_NOT_AVAILABLE');
  const service =
    store.services.find((row) => row.id === offer.service_id && row.is_active) ??
    fail('SERVICE_NOT_AVAILABLE');
  const category =
    store.categories.find((row) => row.id === service.category_id && row.is_active) ??
    fail('SERVICE_NOT_AVAILABLE');
  const professional = store.professional(offer.professional_id);
  if (professional?.status !== 'approved') fail('PROFESSIONAL_NOT_APPROVED');
  if (!professional.accepting_requests) fail('PROFESSIONAL_PAUSED');
  // A premium service needs an eligible professional, and the offer's price must still lie within
  // the service's bounds. Either failure makes the offer look unavailable.
  if (
    (service.tier === 'premium' && !professional.premium_eligible) ||
    !isPriceWithinBounds(offer.price_cents, service)
  ) {
    fail('OFFER_NOT_AVAILABLE');
  }

  // A null address is how a request asks for the professional's own place.
  const inSalon = addressId === null;
  const place = inSalon
    ? salonPlace(professional, service)
    : homePlace(store, professional, clientId, addressId);
  // A place whose zone id is null matches no row and ends here as ZONE_NOT_SERVED.
  const zone =
    store.zones.find((row) => row.id === place.zone_id && row.is_active) ?? fail('ZONE_NOT_SERVED');
  // Skipped in the salon, where the client does the travelling.
  if (!inSalon) requireReach(store, professional, place);

  // The integer test also turns away NaN and fractions, which the two comparisons alone could let
  // through.
  if (
    !Number.isInteger(quantity) ||
    quantity < service.min_quantity ||
    quantity > service.max_quantity
  ) {
    fail('INVALID_QUANTITY');
  }

  // " summer10 " becomes "SUMMER10", so stored codes must be in capitals to match. A blank code
  // counts as none and is not an error.
  const code = (promoCode ?? '').trim().toUpperCase();
  const promotion = code
    ? findPromotion(store, clientId, code, service, offer.price_cents * quantity)
    : null;
  return priceOf(store, {
    offer,
    service,
    category,
    professional,
    zone,
    place,
    quantity,
    mode: inSalon ? 'salon' : 'home',
    promotion,
  });
}

/**
 * What pricing needs, already looked up. The place is cut down to its address lines, as distance
 * and zone have been settled by then.
 */
interface PricedLine {
  offer: ServiceOffer;
  service: Service;
  category: Category;
  professional: Professional;
  zone: Zone;
  place: Pick<Place, 'line1' | 'details'>;
  quantity: number;
  mode: LocationMode;
  /** Whether the way is paid for; nobody travels to a client in the salon. */
  withTravel?: boolean;
  promotion?: Promotion | null;
}

/** The price of an offer that may be booked, with the names that a booking keeps of it. */
export function priceOf(store: DemoTables, line: PricedLine): PricedQuote {
  const { offer, service, category, professional, zone, place, quantity, mode, promotion } = line;
  // The default applies when the caller leaves the flag undefined. An explicit false sets both
  // travel fees to zero, even for a home visit.
  const { withTravel = mode === 'home' } = line;
  const price = computePrice({
    unitPriceCents: offer.price_cents,
    quantity,
    serviceTravelFeeCents: withTravel ? service.travel_fee_cents : 0,
    zoneTravelFeeCents: withTravel ? zone.travel_fee_cents : 0,
    commissionRateBps: commissionRate(store, service),
    promo: promotion,
  });

  return {
    professional_service_id: offer.id,
    professional_id: professional.id,
    professional_name: professional.display_name,
    service_id: service.id,
    service_name: service.name,
    category_name: category.name,
    tier: service.tier,
    pricing_type: service.pricing_type,
    unit_label: service.unit_label,
    zone_id: zone.id,
    zone_name: zone.name,
    address_line1: place.line1,
    address_details: place.details,
    unit_price_cents: offer.price_cents,
    quantity,
    subtotal_cents: price.subtotalCents,
    travel_fee_cents: price.travelFeeCents,
    discount_cents: price.discountCents,
    total_cents: price.totalCents,
    duration_minutes: service.duration_minutes * quantity,
    promo_code: promotion?.code ?? null,
    payment_method: 'cash',
    conditions: service.conditions,
    location_mode: mode,
    commission_rate_bps: price.commissionRateBps,
    commission_cents: price.commissionCents,
    promotion_id: promotion?.id ?? null,
  };
}

/**
 * The zone may be null because a professional's own place need not have one set.
 */
type Place = Pick<Address, 'line1' | 'details' | 'latitude' | 'longitude'> & {
  zone_id: string | null;
};

function salonPlace(professional: Professional, service: Service): Place {
  if (!hasPracticePlace(professional)) fail('ADDRESS_NOT_FOUND');
  if (!service.salon_available) fail('SERVICE_NOT_AVAILABLE');
  return {
    line1: professional.salon_address_line1 ?? '',
    details: professional.salon_address_details ?? null,
    latitude: professional.salon_latitude ?? null,
    longitude: professional.salon_longitude ?? null,
    zone_id: professional.salon_zone_id ?? null,
  };
}

function homePlace(
  store: DemoTables,
  professional: Professional,
  clientId: string,
  addressId: string,
): Place {
  if (professional.kind === 'salon') fail('SALON_ONLY');
  // The owner is part of the search, so another client's address looks the same as a missing one.
  return (
    store.addresses.find((row) => row.id === addressId && row.user_id === clientId) ??
    fail('ADDRESS_NOT_FOUND')
  );
}

/** Whether the professional travels there. */
function requireReach(store: DemoTables, professional: Professional, place: Place): void {
  const serves = store.proZones.some(
    (row) => row.professional_id === professional.id && row.zone_id === place.zone_id,
  );
  const { base_latitude, base_longitude, travel_radius_km } = professional;
  // Distance counts only if both points are known and the radius is not zero; otherwise the zone
  // alone decides. A radius of 10 km allows 10,000 m exactly, and 10,001 m is too far.
  const isTooFar =
    typeof base_latitude === 'number' &&
    typeof base_longitude === 'number' &&
    Boolean(travel_radius_km) &&
    typeof place.latitude === 'number' &&
    typeof place.longitude === 'number' &&
    distanceM(
      { latitude: base_latitude, longitude: base_longitude },
      { latitude: place.latitude, longitude: place.longitude },
    ) >
      (travel_radius_km ?? 0) * 1000;
  // Both conditions must hold: a served zone does not make up for a place beyond the radius.
  if (!serves || isTooFar) fail('PROFESSIONAL_ZONE_NOT_COVERED');
}

function findPromotion(
  store: DemoTables,
  clientId: string,
  code: string,
  service: Service,
  subtotalCents: number,
): Promotion {
  if (!store.commissionsEnabled()) fail('PROMOTIONS_DISABLED');
  // One reading of the clock serves both ends of the period. The start is included and the end is
  // not; a promotion without an end runs on.
  const now = Date.now();
  const promotion =
    store.promotions.find(
      (row) =>
        row.code === code &&
        row.is_active &&
        toMs(row.starts_at) <= now &&
        (!row.ends_at || toMs(row.ends_at) > now),
    ) ?? fail('PROMO_INVALID');
  if (promotion.tier && promotion.tier !== service.tier) fail('PROMO_NOT_APPLICABLE');
  // The amount is price times quantity, before travel: two units at 15000 cents count as 30000.
  if (subtotalCents < promotion.min_order_cents) fail('PROMO_MIN_ORDER');
  const uses = store.redemptions.filter((use) => use.promotion_id === promotion.id);
  // A null maximum means no limit. With a maximum of 100, the hundredth recorded use closes the
  // promotion, and a client who has used it before then gets PROMO_EXHAUSTED, as this test comes
  // first.
  if (promotion.max_redemptions !== null && uses.length >= promotion.max_redemptions) {
    fail('PROMO_EXHAUSTED');
  }
  if (uses.some((use) => use.user_id === clientId)) fail('PROMO_ALREADY_USED');
  return promotion;
}
