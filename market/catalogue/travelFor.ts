import type { Service, Zone } from '@/core/domain/types';

type Fee = Pick<Zone, 'travel_fee_cents'>;

/** The travel fee in centimes; null when it depends on a zone that we do not know. */
export function travelFor(
  service: Pick<Service, 'travel_fee_cents'>,
  zone: Fee | null | undefined,
  zones: readonly Fee[],
): number | null {
  if (zone) return service.travel_fee_cents + zone.travel_fee_cents;
  const fees = new Set(zones.map(({ travel_fee_cents }) => travel_fee_cents));
  if (fees.size > 1) return null;
  return service.travel_fee_cents + (zones[0]?.travel_fee_cents ?? 0);
}
