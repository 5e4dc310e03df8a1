/*
 * Shows a professional the open urgent requests they have an offer for, and turns one into an
 * accepted booking for the first who takes it. Acceptance goes in a fixed order: state of the
 * request, offer and quote, then the earliest free start, and only then the writes. A request
 * refused by these checks therefore stays open for others. The booking is stored as pending by
 * addBooking and moved to accepted straight after, which gives its history two lines.
 */
import type { ProUrgentApi } from '@/core/api/contract';
import type { ServiceOffer, UrgentRequest } from '@/core/api/records';
import { HOUR_MS, MINUTE_MS } from '@/core/domain/instants';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { addBooking } from '../rules/addBooking';
import type { DemoStore } from '../DemoStore';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { proView } from '../rules/proView';
import { quote } from '../rules/quote';
import { iso } from '../store/rows';
import { slotTester } from '../rules/slotFree';
import { isUrgentOpen, urgentOffers } from '../rules/urgentOffers';

/**
 * Bounds the start, not the end: a job may begin seven hours from now and finish later.
 */
const LATEST_START_MS = 7 * HOUR_MS;
/**
 * Sets expires_at on the new booking. The booking leaves pending within the same call, and
 * expireDue looks at pending ones only.
 */
const ANSWER_MS = 10 * MINUTE_MS;

/** A professional takes an urgent request before the others do. */
export function demoProUrgent({ store, user, actor }: DemoFrame): ProUrgentApi {
  // Worked out afresh at each call. Listing and accepting share it, so both use the same offer for
  // a request.
  const ownOffer = (request: UrgentRequest, userId: string): ServiceOffer | undefined =>
    urgentOffers(store, request).find((offer) => offer.professional_id === userId);

  return {
    listUrgentRequests: async () => {
      const userId = user().id;
      return store.urgents.filter(isUrgentOpen).flatMap((request) => {
        const offer = ownOffer(request, userId);
        const service = store.services.find((row) => row.id === request.service_id);
        // An empty array makes flatMap drop the request from the list.
        if (!offer || !service) return [];
        // Price and duration are for the minimum quantity, the same that acceptance quotes. An
        // offer of 4000 cents with a minimum of 2 shows 8000; the travel fee stays apart.
        return {
          id: request.id,
          service_id: service.id,
          service_name: service.name,
          zone_name: store.zones.find((row) => row.id === request.zone_id)?.name ?? '',
          notes: request.notes && maskContacts(request.notes),
          created_at: request.created_at,
          expires_at: request.expires_at,
          price_cents: offer.price_cents * service.min_quantity,
          travel_fee_cents: request.travel_fee_cents,
          duration_minutes: service.duration_minutes * service.min_quantity,
          notified_count: request.notified_count,
        };
      });
    },

    acceptUrgentRequest: async (id) => {
      const userId = user().id;
      const request = store.urgents.find((row) => row.id === id) ?? fail('NOT_FOUND');
      // Tested before the general check, so that whoever comes second learns that the job is gone
      // and not merely closed.
      if (request.status === 'taken') fail('URGENT_ALREADY_TAKEN');
      if (!isUrgentOpen(request)) fail('URGENT_CLOSED');
      const offer = ownOffer(request, userId);
      const service = store.services.find((row) => row.id === request.service_id);
      const customer = store.profile(request.customer_id);
      if (!offer || !service || !customer) fail('NOT_FOUND');
      const priced = quote(store, customer.id, {
        offerId: offer.id,
        addressId: request.address_id,
        quantity: service.min_quantity,
      });
      // Must come before addBooking: it fails when the agenda has no room, and nothing has been
      // stored by then.
      const start = earliestStart(store, userId, priced.duration_minutes);

      const booking = addBooking(store, {
        quote: priced,
        customer,
        requestId: request.id,
        start,
        expiresAt: iso(Date.now() + ANSWER_MS),
        notes: request.notes,
        address: store.addresses.find((row) => row.id === request.address_id),
        note: 'Urgence',
      });
      store.setStatus(
        booking.id,
        'accepted',
        actor(),
        'Urgence acceptée par le premier professionnel disponible',
      );
      // No await stands between the status check above and this line, so two calls cannot both get
      // past the check.
      request.status = 'taken';
      request.booking_id = booking.id;
      request.professional_id = userId;
      request.taken_at = iso();
      store.notify(
        customer.id,
        'booking_accepted',
        'Un professionnel a accepté votre urgence',
        `${priced.professional_name} arrive pour « ${booking.service_name} ».`,
        booking.id,
      );
      return proView(store, booking);
    },
  };
}

/** In milliseconds. It minds the agenda only: urgent jobs are also done outside working hours. */
function earliestStart(store: DemoStore, professionalId: string, minutes: number): number {
  const now = Date.now();
  const latest = now + LATEST_START_MS;
  const duration = minutes * MINUTE_MS;
  const step = store.setting('slot_step_minutes', 30) * MINUTE_MS;
  const lead = store.setting('urgent_lead_minutes', 30) * MINUTE_MS;
  // The range reaches to the end of a job begun at the latest start, so that each candidate in the
  // loop lies inside it.
  const isFree = slotTester(store, professionalId, now, latest + duration);
  // Starts fall on multiples of the step. At 10:07, with a lead and a step of 30 minutes, 10:37 is
  // rounded up to 11:00; if that is occupied, 11:30 is tried next.
  for (let start = Math.ceil((now + lead) / step) * step; start <= latest; start += step) {
    if (isFree(start, start + duration)) return start;
  }
  return fail('SLOT_CONFLICT');
}
