import type { Quote } from '@/core/api/records';
import { DEFAULT_RULES } from '@/core/domain/bookingRules';

import { higherOffer, lowerOffer, priceOffer, totalOf, type PriceOfferInput } from './priceOffer';

const aQuote = (subtotal_cents: number) =>
  ({
    subtotal_cents,
    travel_fee_cents: 2000,
    discount_cents: 500,
    total_cents: subtotal_cents + 1500,
  }) as Quote;

const offerFor = (listed: number, changes: Partial<PriceOfferInput> = {}) =>
  priceOffer({
    quote: aQuote(listed),
    service: { is_technical_visit: false },
    draft: { offer: null, promoCode: null },
    settings: { price_offer_floor_pct: 80 },
    rules: DEFAULT_RULES,
    ...changes,
  });

it.each([
  [25_000, { min: 20_000, max: 37_500, step: 500 }],
  [30_000, { min: 24_000, max: 45_000, step: 500 }],
  [40_000, { min: 32_000, max: 60_000, step: 1000 }],
])('may move away from a listed %d', (listed, range) => {
  expect(offerFor(listed)).toEqual({ ...range, cents: null, sentCents: null });
});

it.each<[string, Partial<PriceOfferInput>]>([
  ['for a technical visit', { service: { is_technical_visit: true } }],
  ['with a promo code', { draft: { offer: null, promoCode: 'DEMO10' } }],
  ['while the total is read', { quote: null }],
  ['before the settings are known', { settings: undefined }],
])('is not possible %s', (_, changes) => {
  expect(offerFor(15_000, changes)).toBeNull();
});

it.each([
  ['the listed price itself', 15_000, 15_000, null],
  ['another price', 13_000, 15_000, 13_000],
  ['a price below the lowest', 9000, 15_000, 12_000],
  // Proposed for two pieces, then one was asked for.
  ['a price that answered another', 30_000, 30_000, null],
])('sends, of %s', (_, cents, listedCents, sent) => {
  const offer = offerFor(15_000, { draft: { offer: { cents, listedCents }, promoCode: null } });
  expect(offer?.sentCents).toBe(sent);
  expect(totalOf(aQuote(15_000), offer)).toBe((sent ?? 15_000) + 1500);
});

it('steps onto the grid and stops at the limits', () => {
  const offer = offerFor(27_350);
  if (!offer) throw new Error('There is a price to propose');
  expect([lowerOffer(offer, 27_350), higherOffer(offer, 27_350)]).toEqual([27_000, 27_500]);
  expect([lowerOffer(offer, offer.min), higherOffer(offer, offer.max)]).toEqual([
    offer.min,
    offer.max,
  ]);
});
