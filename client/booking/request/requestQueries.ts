import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

export const requestQueries = {
  /** Everyone who comes to the client's home for the service, wherever the client lives. */
  homeOffers: (serviceId: string) =>
    queryOptions({
      queryKey: ['offers', serviceId, null],
      queryFn: () => api.listOffers(serviceId),
    }),
  salons: (serviceId: string) =>
    queryOptions({ queryKey: ['salons', serviceId], queryFn: () => api.listSalons(serviceId) }),
  /** The members of a salon's team that clients may choose. */
  team: (professionalId: string) =>
    queryOptions({
      queryKey: ['salon-team', professionalId],
      queryFn: () => api.customer.listSalonTeam(professionalId),
    }),
  quote: (offerId: string, addressId: string | null, quantity: number, promoCode: string | null) =>
    queryOptions({
      queryKey: ['quote', offerId, addressId, quantity, promoCode],
      queryFn: () => api.customer.quoteBooking({ offerId, addressId, quantity, promoCode }),
      // Most failures are an answer, such as a code that does not apply.
      retry: false,
    }),
};
