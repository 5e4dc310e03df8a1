import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { OfferListing } from '@/core/api/records';
import { travelsToClients } from '@/core/domain/professionalKind';

/** Whoever only receives at their own place cannot be booked for the client's home. */
const onlyTravelling = (offers: OfferListing[]) =>
  offers.filter(({ professional }) => travelsToClients(professional.kind));

export const serviceQueries = {
  detail: (id: string) =>
    queryOptions({ queryKey: ['service', id], queryFn: () => api.getService(id) }),
  /** Who comes to the client's home for the service, cheapest first. */
  homeOffers: (id: string, zoneId: string | null, city: string | null) =>
    queryOptions({
      queryKey: ['offers', id, zoneId, city],
      queryFn: (): Promise<OfferListing[]> =>
        api.listOffers(id, zoneId, { forListing: true, ...(city && { city }) }),
      select: onlyTravelling,
    }),
  salons: (id: string, city: string | null) =>
    queryOptions({
      queryKey: ['salons', id, city],
      queryFn: () => api.listSalons(id, city ?? undefined),
    }),
};
