/*
 * Finds the offers that can answer an urgent request and tells whether such a request is still
 * open. `urgentOffers` first resolves the client's address and the active service, then collects
 * the professionals who serve the address's zone, and filters the offers by service, professional
 * and price. It only reads the store.
 */
import type { ServiceOffer, UrgentRequest } from '@/core/api/records';
import { urgentStatus } from '@/core/domain/bookingStatus';
import { isPriceWithinBounds } from '@/core/domain/pricing';
import type { DemoTables } from '../store/DemoTables';

export const isUrgentOpen = (request: UrgentRequest): boolean => urgentStatus(request) === 'open';

/** The offers of all who could come at once for a service at one of the client's addresses. */
export function urgentOffers(
  store: DemoTables,
  {
    customer_id,
    service_id,
    address_id,
  }: Pick<UrgentRequest, 'customer_id' | 'service_id' | 'address_id'>,
): ServiceOffer[] {
  // The address must belong to the client, so another account's address id gives an empty list,
  // just like an unknown one.
  const address = store.addresses.find(
    (row) => row.id === address_id && row.user_id === customer_id,
  );
  const service = store.services.find((row) => row.id === service_id && row.is_active);
  if (!address || !service) return [];
  // Built once as a set, so the zone rows are not searched again for each offer.
  const serving = new Set(
    store.proZones
      .filter((row) => row.zone_id === address.zone_id)
      .map((row) => row.professional_id),
  );
  return store.proServices.filter((offer) => {
    if (offer.service_id !== service_id || !offer.is_active) return false;
    const professional = store.professional(offer.professional_id);
    // An offer whose professional is not found fails at the first condition. The client's own
    // offers and those of blocked professionals are left out, and salons are too.
    return (
      professional?.status === 'approved' &&
      professional.accepting_requests &&
      professional.kind !== 'salon' &&
      professional.id !== customer_id &&
      !store.isBlocked(customer_id, professional.id) &&
      (service.tier !== 'premium' || professional.premium_eligible) &&
      isPriceWithinBounds(offer.price_cents, service) &&
      serving.has(professional.id)
    );
  });
}
