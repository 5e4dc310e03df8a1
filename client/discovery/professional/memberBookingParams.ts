import type { NewBookingParams } from '@/market/bookings/NewBookingParams';
import type { ServiceOffer } from '@/core/api/records';

/** A request for one member of a salon's team; none without a chosen offer. */
export const memberBookingParams = (
  offer: Pick<ServiceOffer, 'id' | 'service_id'> | undefined,
  memberId: string,
): NewBookingParams | undefined =>
  offer && { offerId: offer.id, serviceId: offer.service_id, mode: 'salon', memberId };
