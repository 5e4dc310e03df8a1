import { useQuery } from '@tanstack/react-query';

import type { NewBookingParams } from '@/market/bookings/NewBookingParams';
import { serviceQueries } from '@/market/catalogue/serviceQueries';
import type { Service } from '@/core/domain/types';

import { requestedOffer, type RequestedOffer } from './requestedOffer';
import { requestQueries } from './requestQueries';

/** What is asked for, and who does it. */
export interface RequestedWork {
  offerId: string;
  inSalon: boolean;
  service: Service;
  offer: RequestedOffer;
  quantity: number;
}

/** Reads what the link asks for. `service` and `offer` are null until they are known. */
export function useRequestedWork(params: Partial<NewBookingParams>) {
  const { offerId = '', serviceId = '', mode } = params;
  const inSalon = mode === 'salon';
  const service = useQuery(serviceQueries.detail(serviceId));
  const homeOffers = useQuery({ ...requestQueries.homeOffers(serviceId), enabled: !inSalon });
  const salons = useQuery({ ...requestQueries.salons(serviceId), enabled: inSalon });
  return {
    offerId,
    inSalon,
    service: service.data ?? null,
    offer: requestedOffer(offerId, inSalon ? salons.data : homeOffers.data),
    reads: [service, inSalon ? salons : homeOffers],
  };
}
