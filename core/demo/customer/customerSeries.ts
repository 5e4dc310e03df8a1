/*
 * Turns a client's upcoming booking into a request for a recurring series. requestSeries makes its
 * checks, stores a pending series, links the booking to it and asks the professional to confirm.
 * canRepeat tells beforehand whether a booking qualifies, while listing and stopping are passed on
 * to the shared series rules with the user's id.
 */
import type { CustomerSeriesApi } from '@/core/api/contract';
import type { Booking } from '@/core/api/records';
import { effectiveStatus } from '@/core/domain/bookingStatus';
import { uuid } from '@/core/domain/ids';
import { toMs } from '@/core/domain/instants';
import { SERIES_COUNTS, SERIES_FREQUENCIES } from '@/core/domain/series';
import type { SeriesRow } from '../store/rowTypes';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { slotFr } from '../rules/frenchTexts';
import { iso } from '../store/rows';
import { mySeries, recurrenceAllowed, seriesView, stopSeries } from '../rules/series';

const MAX_SERIES = 5;

/** A client asks for the same visit again and again. */
export function demoCustomerSeries({ store, user, myBooking }: DemoFrame): CustomerSeriesApi {
  return {
    listMySeries: async () => mySeries(store, user().id),
    stopSeries: async (seriesId) => stopSeries(store, user().id, seriesId),

    requestSeries: async (bookingId, frequency, occurrences) => {
      const userId = user().id;
      const isKnown =
        SERIES_FREQUENCIES.includes(frequency) &&
        SERIES_COUNTS.some((count) => count === occurrences);
      if (!isKnown) fail('VALIDATION');
      const booking = myBooking(bookingId);
      // A booking belongs to one series at most; the link set further down makes a second request
      // end here.
      if (booking.series_id) fail('SERIES_EXISTS');
      if (!isToCome(booking)) fail('INVALID_TRANSITION');
      if (!recurrenceAllowed(store, booking.professional_id, booking.service_id)) {
        fail('RECURRENCE_NOT_ALLOWED');
      }
      // Requests still waiting count as well as active series. With four the next one passes, with
      // five it is refused.
      const running = store.series.filter(
        (row) =>
          row.customer_id === userId && (row.status === 'pending' || row.status === 'active'),
      );
      if (running.length >= MAX_SERIES) fail('TOO_MANY_SERIES');

      // The booking itself is visit number 1, so the next one to be made has index 2.
      const series: SeriesRow = {
        id: uuid(),
        customer_id: userId,
        professional_id: booking.professional_id,
        service_id: booking.service_id,
        frequency,
        occurrences_max: occurrences,
        first_start: booking.scheduled_start,
        origin_booking_id: booking.id,
        status: 'pending',
        next_index: 2,
        stop_reason: null,
        created_at: iso(),
      };
      store.series.push(series);
      // The series knows the booking through origin_booking_id, and the booking knows the series
      // through these two fields; both sides have to be set together.
      booking.series_id = series.id;
      booking.series_index = 1;
      store.notify(
        series.professional_id,
        'booking_series',
        'Demande de rendez-vous récurrent',
        `${booking.service_name} — à partir du ${slotFr(series.first_start)} — à confirmer dans vos demandes`,
        booking.id,
      );
      return seriesView(store, series, userId);
    },

    // Asks the questions of requestSeries that concern the booking, but answers false where that
    // one fails. The limit on running series is not part of it, so a true can still be followed by
    // TOO_MANY_SERIES.
    canRepeat: async (bookingId) => {
      const userId = user().id;
      const booking = store.booking(bookingId);
      return (
        booking?.customer_id === userId &&
        !booking.series_id &&
        isToCome(booking) &&
        recurrenceAllowed(store, booking.professional_id, booking.service_id)
      );
    },
  };
}

/**
 * One reading of the clock serves both tests. A booking that starts exactly now is no longer to
 * come.
 */
function isToCome(booking: Booking): boolean {
  const now = Date.now();
  const status = effectiveStatus(booking, now);
  return (status === 'pending' || status === 'accepted') && toMs(booking.scheduled_start) > now;
}
