/*
 * Keeps a client's urgent requests in the demo store. Creating one passes all its refusals first,
 * then stores a row with a price range drawn from the matching offers, and last notifies the
 * professionals behind those offers. Reading and cancelling look the row up again in
 * store.urgents, and cancelling changes that live row. What counts as open is left to
 * isUrgentOpen, which guards both creating and cancelling.
 */
import type { CustomerUrgentApi } from '@/core/api/contract';
import type { UrgentRequest } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { MINUTE_MS } from '@/core/domain/instants';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { clone, iso } from '../store/rows';
import { MAX_NOTES_LENGTH } from './createBooking';
import { isUrgentOpen, urgentOffers } from '../rules/urgentOffers';

/** A client calls for help at once, from whoever can come first. */
export function demoCustomerUrgent({ store, user, role }: DemoFrame): CustomerUrgentApi {
  // An unknown id and another client's request both give null, so a caller cannot tell them apart.
  // user() runs even when no row is found, so its own refusals still apply.
  const findOwn = (id: string): UrgentRequest | null => {
    const request = store.urgents.find((row) => row.id === id);
    return request?.customer_id === user().id ? request : null;
  };

  return {
    createUrgentRequest: async (serviceId, addressId, notes = '') => {
      const customerId = role('customer').id;
      if (notes.length > MAX_NOTES_LENGTH) fail('NOTES_TOO_LONG');
      if (store.urgents.some((row) => row.customer_id === customerId && isUrgentOpen(row))) {
        fail('URGENT_ALREADY_OPEN');
      }
      const address =
        store.addresses.find((row) => row.id === addressId && row.user_id === customerId) ??
        fail('ADDRESS_NOT_FOUND');
      const service =
        store.services.find((row) => row.id === serviceId && row.is_active) ??
        fail('SERVICE_NOT_AVAILABLE');
      const wanted = { customer_id: customerId, service_id: serviceId, address_id: addressId };
      const offers = urgentOffers(store, wanted);
      // Must come before the price range: Math.min and Math.max of an empty list give Infinity and
      // -Infinity.
      if (offers.length === 0) fail('NO_PRO_AVAILABLE');

      const zone = store.zones.find((row) => row.id === address.zone_id);
      // The least the client can order sets the price: 4,500 cents with a min_quantity of 2 counts
      // as 9,000.
      const prices = offers.map((offer) => offer.price_cents * service.min_quantity);
      const now = Date.now();
      const request: UrgentRequest = {
        id: uuid(),
        ...wanted,
        zone_id: address.zone_id,
        // Masked at once: whoever takes the job reads them in the booking too.
        notes: maskContacts(notes.trim()) || null,
        status: 'open',
        notified_count: offers.length,
        price_min_cents: Math.min(...prices),
        price_max_cents: Math.max(...prices),
        travel_fee_cents: service.travel_fee_cents + (zone?.travel_fee_cents ?? 0),
        professional_id: null,
        booking_id: null,
        created_at: iso(now),
        expires_at: iso(now + store.setting('urgent_request_minutes', 20) * MINUTE_MS),
        taken_at: null,
      };
      // Nothing has been written before this line, so a refused call leaves the store as it was.
      store.urgents.push(request);
      for (const { professional_id } of offers) {
        store.notify(
          professional_id,
          'urgent_request',
          'Urgence près de chez vous',
          `${service.name} — ${zone?.name ?? ''} — le premier professionnel qui accepte obtient la mission.`,
        );
      }
      return clone(request);
    },

    getUrgentRequest: async (id) => clone(findOwn(id)),

    getLatestUrgentRequest: async () => {
      const { id } = user();
      // Requests are appended, so the last match is the newest, whatever its status.
      return clone(store.urgents.findLast((row) => row.customer_id === id) ?? null);
    },

    cancelUrgentRequest: async (id) => {
      const request = findOwn(id) ?? fail('NOT_FOUND');
      if (!isUrgentOpen(request)) fail('URGENT_CLOSED');
      request.status = 'cancelled';
      return clone(request);
    },
  };
}
