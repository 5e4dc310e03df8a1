import type { ProBookingsApi } from '@/core/api/contract';
import type { Booking } from '@/core/api/records';
import { effectiveStatus } from '@/core/domain/bookingStatus';
import { DAY_MS, HOUR_MS, MINUTE_MS, toMs } from '@/core/domain/instants';
import { priceOfferBounds } from '@/core/domain/pricing';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { dirhams, slotFr } from '../rules/frenchTexts';
import { proposeSlot } from '../rules/proposeSlot';
import { proView } from '../rules/proView';
import { iso } from '../store/rows';
import { clientNotifier } from '../rules/notifyClient';

type RequestsApi = Pick<
  ProBookingsApi,
  'respond' | 'counterPrice' | 'proposeSlot' | 'answerReschedule'
>;

/** Whether its time and price can still be agreed on. */
function isOpen(booking: Booking): boolean {
  const status = effectiveStatus(booking);
  return status === 'pending' || status === 'accepted';
}

/** What a professional answers to a client who asks for a booking, or for another time. */
export function demoProRequests({
  store,
  approvedPro,
  myProBooking,
  actor,
}: DemoFrame): RequestsApi {
  const notifyClient = clientNotifier(store);

  return {
    respond: async (id, accept, reason) => {
      approvedPro();
      const booking = myProBooking(id);
      if (booking.status !== 'pending') fail('INVALID_TRANSITION');
      const now = Date.now();
      store.expireDue(now);
      if (effectiveStatus(booking, now) === 'expired') return proView(store, booking);

      if (accept) {
        store.setStatus(id, 'accepted', actor());
        notifyClient(
          booking,
          'booking_accepted',
          'Demande acceptée',
          `Votre réservation « ${booking.service_name} » est confirmée.`,
        );
      } else {
        const note = reason?.trim() || 'Refusée par le professionnel';
        store.setStatus(id, 'rejected', actor(), note);
        notifyClient(
          booking,
          'booking_rejected',
          'Demande refusée',
          `Le professionnel n'est pas disponible pour « ${booking.service_name} ».`,
        );
      }
      return proView(store, booking);
    },

    counterPrice: async (id, subtotalCents) => {
      const booking = myProBooking(id);
      if (effectiveStatus(booking) !== 'pending') fail('INVALID_TRANSITION');
      if (store.paymentOf(id)?.promo_discount_cents) fail('OFFER_WITH_PROMO');
      const service = store.services.find((row) => row.id === booking.service_id);
      if (service?.is_technical_visit) fail('OFFER_NOT_ALLOWED');

      const rules = store.rules();
      const { min, max } = priceOfferBounds(
        booking.listed_subtotal_cents ?? booking.subtotal_cents,
        rules.price_offer_floor_pct,
        rules.price_offer_ceiling_pct,
      );
      const isOffer =
        subtotalCents % 100 === 0 &&
        subtotalCents !== booking.subtotal_cents &&
        subtotalCents >= min &&
        subtotalCents <= max;
      if (!isOffer) fail('OFFER_OUT_OF_RANGE');

      booking.counter_subtotal_cents = subtotalCents;
      booking.counter_at = iso();
      const offered = dirhams(subtotalCents);
      store.noteEvent(booking, 'professional', `Contre-proposition de prix : ${offered} DH`);
      notifyClient(
        booking,
        'booking_price_countered',
        'Nouveau prix proposé',
        `« ${booking.service_name} » : le professionnel propose ${offered} DH au lieu de ${dirhams(booking.subtotal_cents)} DH. Acceptez ou refusez dans l'application.`,
      );
      return proView(store, booking);
    },

    proposeSlot: async (id, start) => {
      const booking = myProBooking(id);
      if (!isOpen(booking)) fail('INVALID_TRANSITION');
      const now = Date.now();
      const at = toMs(start);
      const isPossible =
        at >= now + store.setting('min_lead_time_hours', 3) * HOUR_MS &&
        at <= now + store.setting('max_advance_days', 30) * DAY_MS &&
        at !== toMs(booking.scheduled_start);
      if (!isPossible) fail('INVALID_SLOT');
      if (!store.canMoveTo(booking, at)) fail('SLOT_CONFLICT');

      proposeSlot(store, booking, at);
      return proView(store, booking);
    },

    answerReschedule: async (id, accept) => {
      const booking = myProBooking(id);
      if (!booking.requested_start || !isOpen(booking)) fail('NO_PROPOSAL');
      const at = toMs(booking.requested_start);
      const isMoved = accept && at >= Date.now();
      if (isMoved && !store.canMoveTo(booking, at)) fail('SLOT_CONFLICT');

      booking.requested_start = null;
      booking.requested_at = null;
      if (isMoved) {
        booking.scheduled_start = iso(at);
        booking.scheduled_end = iso(at + booking.duration_minutes * MINUTE_MS);
        // What the professional proposed instead is settled too.
        booking.proposed_start = null;
        booking.proposed_at = null;
        if (booking.status === 'accepted') {
          booking.customer_reschedule_count = (booking.customer_reschedule_count ?? 0) + 1;
        }
        booking.updated_at = iso();
        notifyClient(
          booking,
          'booking_rescheduled',
          'Nouveau créneau confirmé',
          `« ${booking.service_name} » est confirmé le ${slotFr(at)}.`,
        );
      } else {
        notifyClient(
          booking,
          'booking_rescheduled',
          'Le professionnel garde le créneau prévu',
          `« ${booking.service_name} » reste le ${slotFr(booking.scheduled_start)}.`,
        );
      }
      return proView(store, booking);
    },
  };
}
