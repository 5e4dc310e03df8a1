import type { Service } from '@/core/domain/types';

/** All amounts are whole centimes; rates are basis points. */
export interface PromotionTerms {
  discount_type: 'percent' | 'fixed';
  /** Whole percent points, or centimes. */
  discount_value: number;
  max_discount_cents?: number | null;
  min_order_cents: number;
}

export interface PriceInputs {
  unitPriceCents: number;
  quantity: number;
  serviceTravelFeeCents: number;
  zoneTravelFeeCents: number;
  commissionRateBps: number;
  promo?: PromotionTerms | null;
}

export interface PriceBreakdown {
  subtotalCents: number;
  travelFeeCents: number;
  discountCents: number;
  /** What the client pays the professional. */
  totalCents: number;
  commissionRateBps: number;
  commissionCents: number;
  /** What the professional owes the platform. */
  commissionDueCents: number;
  professionalPayoutCents: number;
}

const MAX_COMMISSION_BPS = 5000;

function requireInteger(name: string, value: number, least: number): void {
  if (!Number.isInteger(value) || value < least) {
    throw new RangeError(`${name} invalide : ${value}`);
  }
}

/** Rounded to the nearest centime, halves up. */
export function commissionCents(subtotalCents: number, rateBps: number): number {
  requireInteger('subtotalCents', subtotalCents, 0);
  requireInteger('rateBps', rateBps, 0);
  if (rateBps > MAX_COMMISSION_BPS) {
    throw new RangeError('Taux de commission supérieur à 50 %');
  }
  return Math.floor((subtotalCents * rateBps + 5000) / 10_000);
}

/** What the terms give on a subtotal, before `computePrice` holds it to the commission. */
export function promoDiscountCents(subtotalCents: number, promo: PromotionTerms): number {
  if (subtotalCents < promo.min_order_cents) return 0;
  const discount =
    promo.discount_type === 'percent'
      ? Math.floor((subtotalCents * promo.discount_value + 50) / 100)
      : promo.discount_value;
  return Math.min(discount, promo.max_discount_cents ?? Infinity, subtotalCents);
}

export function computePrice(inputs: PriceInputs): PriceBreakdown {
  const { unitPriceCents, quantity, serviceTravelFeeCents, zoneTravelFeeCents } = inputs;
  requireInteger('unitPriceCents', unitPriceCents, 1);
  requireInteger('quantity', quantity, 1);
  requireInteger('serviceTravelFeeCents', serviceTravelFeeCents, 0);
  requireInteger('zoneTravelFeeCents', zoneTravelFeeCents, 0);

  const subtotal = unitPriceCents * quantity;
  const travelFee = serviceTravelFeeCents + zoneTravelFeeCents;
  const commission = commissionCents(subtotal, inputs.commissionRateBps);
  // The platform pays for promotions out of its commission, so they never cost the professional.
  const discount = inputs.promo
    ? Math.min(promoDiscountCents(subtotal, inputs.promo), commission)
    : 0;
  const total = subtotal + travelFee - discount;
  const commissionDue = commission - discount;

  return {
    subtotalCents: subtotal,
    travelFeeCents: travelFee,
    discountCents: discount,
    totalCents: total,
    commissionRateBps: inputs.commissionRateBps,
    commissionCents: commission,
    commissionDueCents: commissionDue,
    professionalPayoutCents: total - commissionDue,
  };
}

/** The lowest and highest price a client may offer, in whole dirhams. */
export function priceOfferBounds(
  listedCents: number,
  floorPct: number,
  ceilingPct: number,
): { min: number; max: number } {
  requireInteger('listedCents', listedCents, 1);
  return {
    min: Math.ceil((listedCents * floorPct) / 10_000) * 100,
    max: Math.floor((listedCents * ceilingPct) / 10_000) * 100,
  };
}

export const isPriceWithinBounds = (
  priceCents: number,
  service: Pick<Service, 'min_price_cents' | 'max_price_cents'>,
): boolean =>
  Number.isInteger(priceCents) &&
  priceCents >= service.min_price_cents &&
  priceCents <= service.max_price_cents;

/** The unit price to show beside a quantity; none when a negotiated price does not divide. */
export function exactUnitPrice(line: {
  quantity: number;
  unit_price_cents: number;
  subtotal_cents: number;
}): number | null {
  const { quantity, unit_price_cents, subtotal_cents } = line;
  return quantity > 1 && unit_price_cents * quantity === subtotal_cents ? unit_price_cents : null;
}
