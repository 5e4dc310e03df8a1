import type { CreateBookingInput } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';

export type RequestContent = Omit<CreateBookingInput, 'requestId'>;

/**
 * Gives the same request the same id each time, so that one sent again after a lost answer finds
 * its booking instead of making a second.
 */
export function createRequestIds(): (request: RequestContent) => string {
  const ids = new Map<string, string>();
  return (request) => {
    const { offerId, addressId, start, quantity } = request;
    const { promoCode, offerSubtotalCents, teamMemberId } = request;
    const key = [offerId, addressId, start, quantity, promoCode, offerSubtotalCents, teamMemberId]
      .map((value) => value ?? '')
      .join('|');
    const id = ids.get(key) ?? uuid();
    ids.set(key, id);
    return id;
  };
}
