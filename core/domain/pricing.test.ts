import {
  commissionCents,
  computePrice,
  exactUnitPrice,
  isPriceWithinBounds,
  priceOfferBounds,
  promoDiscountCents,
  type PromotionTerms,
} from './pricing';

const tenPercent: PromotionTerms = {
  discount_type: 'percent',
  discount_value: 10,
  max_discount_cents: 5000,
  min_order_cents: 0,
};

it.each([
  [25_000, 1500, 3750],
  [12_345, 1500, 1852],
  [10_001, 5000, 5001], // Half a centime goes up.
  [0, 1500, 0],
])('the commission on %i at %i bps is %i', (subtotal, rate, expected) => {
  expect(commissionCents(subtotal, rate)).toBe(expected);
});

it.each([
  [12_345, {}, 1235],
  [80_000, {}, 5000],
  [2000, { discount_type: 'fixed', discount_value: 3000 }, 2000],
  [10_000, { min_order_cents: 10_000 }, 1000],
  [9999, { min_order_cents: 10_000 }, 0],
] as const)('on %i, terms %o take off %i', (subtotal, terms, expected) => {
  expect(promoDiscountCents(subtotal, { ...tenPercent, ...terms })).toBe(expected);
});

it('breaks a price down', () => {
  expect(
    computePrice({
      unitPriceCents: 12_000,
      quantity: 2,
      serviceTravelFeeCents: 0,
      zoneTravelFeeCents: 2000,
      commissionRateBps: 1500,
      promo: tenPercent,
    }),
  ).toEqual({
    subtotalCents: 24_000,
    travelFeeCents: 2000,
    discountCents: 2400,
    totalCents: 23_600,
    commissionRateBps: 1500,
    commissionCents: 3600,
    commissionDueCents: 1200,
    professionalPayoutCents: 22_400,
  });
});

it('never lets a promotion cost the professional, nor loses a centime', () => {
  for (const rate of [0, 1, 777, 1500, 5000]) {
    for (const unit of [1, 99, 12_345, 80_001]) {
      const inputs = {
        unitPriceCents: unit,
        quantity: 3,
        serviceTravelFeeCents: 501,
        zoneTravelFeeCents: 2000,
        commissionRateBps: rate,
      };
      const plain = computePrice(inputs);
      const promoted = computePrice({ ...inputs, promo: { ...tenPercent, discount_value: 100 } });
      expect(promoted.professionalPayoutCents).toBe(plain.professionalPayoutCents);
      expect(promoted.professionalPayoutCents + promoted.commissionDueCents).toBe(
        promoted.totalCents,
      );
      expect(promoted.commissionDueCents).toBeGreaterThanOrEqual(0);
    }
  }
});

it.each([
  [{ quantity: 0 }, 'quantity invalide : 0'],
  [{ unitPriceCents: 10.5 }, 'unitPriceCents invalide : 10.5'],
  [{ zoneTravelFeeCents: -1 }, 'zoneTravelFeeCents invalide : -1'],
  [{ commissionRateBps: 5001 }, 'Taux de commission supérieur à 50 %'],
])('refuses %o', (fields, message) => {
  const inputs = {
    unitPriceCents: 100,
    quantity: 1,
    serviceTravelFeeCents: 0,
    zoneTravelFeeCents: 0,
    commissionRateBps: 0,
  };
  expect(() => computePrice({ ...inputs, ...fields })).toThrow(new RangeError(message));
});

it('bounds offers in whole dirhams', () => {
  expect(priceOfferBounds(25_000, 80, 150)).toEqual({ min: 20_000, max: 37_500 });
  expect(priceOfferBounds(12_345, 80, 150)).toEqual({ min: 9900, max: 18_500 });
});

it('accepts whole prices up to both bounds', () => {
  const service = { min_price_cents: 10_000, max_price_cents: 15_000 };
  expect(
    [9999, 10_000, 12_000.5, 15_000, 15_001].map((p) => isPriceWithinBounds(p, service)),
  ).toEqual([false, true, false, true, false]);
});

it('shows a unit price only when it explains the subtotal', () => {
  const line = { quantity: 3, unit_price_cents: 5000, subtotal_cents: 15_000 };
  expect(exactUnitPrice(line)).toBe(5000);
  expect(exactUnitPrice({ ...line, subtotal_cents: 14_000 })).toBeNull();
  expect(exactUnitPrice({ ...line, quantity: 1, subtotal_cents: 5000 })).toBeNull();
});
