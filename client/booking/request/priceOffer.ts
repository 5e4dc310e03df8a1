import type { PublicSettings, Quote } from '@/core/api/records';
import type { BookingRules } from '@/core/domain/bookingRules';
import { priceOfferBounds } from '@/core/domain/pricing';
import type { Service } from '@/core/domain/types';

import type { RequestDraft } from './useRequestDraft';

/** The price that the client may propose instead of the listed one. */
export interface PriceOffer {
  min: number;
  max: number;
  /** By how much one press changes it. */
  step: number;
  /** Null until the client proposes one. */
  cents: number | null;
  /** Null as well while it is the listed price: that is no proposal. */
  sentCents: number | null;
}

export interface PriceOfferInput {
  quote: Quote | null;
  service: Pick<Service, 'is_technical_visit'>;
  draft: Pick<RequestDraft, 'offer' | 'promoCode'>;
  settings: PublicSettings | undefined;
  rules: Pick<BookingRules, 'price_offer_floor_pct' | 'price_offer_ceiling_pct'>;
}

/** Null where no price can be proposed. */
export function priceOffer(input: PriceOfferInput): PriceOffer | null {
  const { quote, service, draft, settings, rules } = input;
  const isOpen = (settings?.price_offer_floor_pct ?? null) !== null;
  if (!isOpen || !quote || service.is_technical_visit || draft.promoCode !== null) return null;

  const listed = quote.subtotal_cents;
  if (!Number.isInteger(listed) || listed < 1) return null;
  const bounds = priceOfferBounds(
    listed,
    rules.price_offer_floor_pct,
    rules.price_offer_ceiling_pct,
  );
  // A price proposed for two pieces of furniture says nothing about one.
  const proposed = draft.offer?.listedCents === listed ? draft.offer.cents : null;
  const cents = proposed === null ? null : within(bounds, proposed);
  return {
    ...bounds,
    step: listed > 30_000 ? 1000 : 500,
    cents,
    sentCents: cents === listed ? null : cents,
  };
}

const within = ({ min, max }: Pick<PriceOffer, 'min' | 'max'>, cents: number): number =>
  Math.min(Math.max(cents, min), max);

/** The next lower amount on the grid of steps. */
export const lowerOffer = (offer: PriceOffer, cents: number): number =>
  within(offer, (Math.ceil(cents / offer.step) - 1) * offer.step);

export const higherOffer = (offer: PriceOffer, cents: number): number =>
  within(offer, (Math.floor(cents / offer.step) + 1) * offer.step);

/** What the client pays, with their own price when they propose one. */
export const totalOf = (quote: Quote, offer: PriceOffer | null): number =>
  offer?.sentCents
    ? offer.sentCents + quote.travel_fee_cents - quote.discount_cents
    : quote.total_cents;
