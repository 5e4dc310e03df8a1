import type { OfferSummary } from '@/core/api/records';

/** The lowest price and the number of offers, by service id. */
export function summarizeOffers(
  offers: readonly { service_id: string; price_cents: number }[],
): Record<string, OfferSummary> {
  const summaries: Record<string, OfferSummary> = {};
  for (const { service_id, price_cents } of offers) {
    const known = summaries[service_id];
    summaries[service_id] = {
      min_price_cents: Math.min(known?.min_price_cents ?? Infinity, price_cents),
      offers: (known?.offers ?? 0) + 1,
    };
  }
  return summaries;
}
