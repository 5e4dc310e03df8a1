/*
 * Books, shows and stops repeated visits that all derive from one first booking. `generateSeries`
 * walks the indexes of an active series and hands each future date within the horizon to
 * `addDate`, which copies the first booking and adds its history and payment. `next_index` on the
 * series row is the shared progress marker, so a later call goes on where the last one ended.
 * `stopSeries` cancels what can still be cancelled through `cancelDates`, then builds the caller's
 * view and notifies the other party.
 */
import type { Booking, BookingSeries } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { DAY_MS, HOUR_MS, toMs } from '@/core/domain/instants';
import { RECURRENCE_CATEGORY_SLUGS, SERIES_HORIZON_DAYS, seriesStart } from '@/core/domain/series';
import type { DemoTables } from '../store/DemoTables';
import type { SeriesRow } from '../store/rowTypes';
import { fail } from '../store/fail';
import { slotFr } from './frenchTexts';
import { addPayment, settle } from './payments';
import { clone, iso } from '../store/rows';
import { expiryFor } from './expiry';
import { assignMember } from './setStatus';
import { slotFree } from './slotFree';

/** A series as one of its two parties reads it. */
export function seriesView(store: DemoTables, series: SeriesRow, readerId: string): BookingSeries {
  // `bookingsOf` returns a freshly filtered array, so sorting it in place does not reorder the
  // store. A booking without an index counts as 0 and comes first.
  const dates = bookingsOf(store, series).sort(
    (a, b) => (a.series_index ?? 0) - (b.series_index ?? 0),
  );
  return {
    id: series.id,
    status: series.status,
    frequency: series.frequency,
    occurrences_max: series.occurrences_max,
    first_start: series.first_start,
    origin_booking_id: series.origin_booking_id,
    professional_id: series.professional_id,
    stop_reason: series.stop_reason,
    created_at: series.created_at,
    service_name: store.booking(series.origin_booking_id)?.service_name ?? '',
    is_customer: series.customer_id === readerId,
    booking_ids: dates.map((row) => row.id),
  };
}

/**
 * Rows are the store's own, not copies, which is what lets `cancelDates` change them in place.
 */
const bookingsOf = (store: DemoTables, series: SeriesRow): Booking[] =>
  store.bookingsOfCustomer(series.customer_id).filter((row) => row.series_id === series.id);

/** Whether the service's category allows series at all. */
export function categoryRepeats(store: DemoTables, serviceId: string): boolean {
  // An unknown service leaves the category undefined and the answer is false, not an error.
  const service = store.services.find((row) => row.id === serviceId);
  const category = store.categories.find((row) => row.id === service?.category_id);
  return category !== undefined && RECURRENCE_CATEGORY_SLUGS.includes(category.slug);
}

/** Some categories allow it, and there each professional does so for each offer. */
export function recurrenceAllowed(
  store: DemoTables,
  professionalId: string,
  serviceId: string,
): boolean {
  // The flag is compared with true because it may be absent from an offer, and absence means no.
  return (
    categoryRepeats(store, serviceId) &&
    store.proServices.some(
      (offer) =>
        offer.professional_id === professionalId &&
        offer.service_id === serviceId &&
        offer.is_active &&
        offer.recurrence_allowed === true,
    )
  );
}

/** Books the dates that follow the first one, as far ahead as series are booked. */
export function generateSeries(store: DemoTables, series: SeriesRow): void {
  const origin = store.booking(series.origin_booking_id);
  if (!origin || series.status !== 'active') return;
  // Later visits last as long as the first one is scheduled now, so a changed end of the first
  // booking changes the dates generated afterwards.
  const length = toMs(origin.scheduled_end) - toMs(origin.scheduled_start);
  const now = Date.now();
  const horizon = now + SERIES_HORIZON_DAYS * DAY_MS;
  // Without a maximum the loop has no last index, and the horizon is what ends it.
  const last = series.occurrences_max ?? Infinity;
  // The index lives on the series, not in a local variable. Stopping at the horizon leaves it on
  // the first date not yet booked, so a repeated call makes no duplicates. A passed date also
  // advances it: with a maximum of 4 and indexes 2 and 3 in the past, only index 4 is booked.
  for (; series.next_index <= last; series.next_index++) {
    // Each start is computed from the fixed first start and the index, not from the previous date,
    // so moving one booking does not shift the others.
    const start = seriesStart(series.first_start, series.frequency, series.next_index).getTime();
    if (start > horizon) break;
    // An answer can come weeks after the first date.
    if (start > now) addDate(store, series, origin, start, start + length);
  }
}

function addDate(
  store: DemoTables,
  series: SeriesRow,
  origin: Booking,
  start: number,
  end: number,
): void {
  const { professional_id, team_member_id } = origin;
  // The first booking's team member is tested when there is one; otherwise the team's capacity
  // decides.
  const isFree = slotFree(store, professional_id, start, end, {
    memberId: team_member_id,
  });
  const now = iso();
  // The order of the spreads matters: the copy of the first booking comes first, then what is new
  // for this date, then the resets of `onlyOnce`. Anything the first booking carries that is not
  // overridden here is repeated on each date.
  const booking: Booking = {
    ...clone(origin),
    id: uuid(),
    client_request_id: uuid(),
    reference: store.demoReference(),
    scheduled_start: iso(start),
    scheduled_end: iso(end),
    status: isFree ? 'accepted' : 'pending',
    expires_at: expiryFor(store, start),
    accepted_at: isFree ? now : null,
    created_at: now,
    updated_at: now,
    series_id: series.id,
    series_index: series.next_index,
    ...onlyOnce,
    total_cents: origin.subtotal_cents + origin.travel_fee_cents,
  };
  // A pending date gets no member yet. `setStatus` assigns one when the professional accepts it.
  if (isFree) assignMember(store, booking);
  store.bookings.push(booking);
  store.addHistory(
    booking,
    null,
    'system',
    isFree ? 'Date de la série, confirmée d’avance' : null,
    now,
  );
  // The first booking's payment serves as the model for the new one; without it the date has no
  // payment either.
  const payment = store.paymentOf(origin.id);
  if (payment) addPayment(store, booking, payment);
  if (!isFree) {
    store.notify(
      professional_id,
      'booking_series',
      'Une date de la série demande votre accord',
      `${booking.service_name} — ${slotFr(start)}`,
      booking.id,
    );
  }
}

/** What belongs to one visit alone: a promotion, a reward, or what was being agreed on. */
const onlyOnce = {
  discount_cents: 0,
  extras_cents: 0,
  loyalty_mode: null,
  loyalty_discount_cents: 0,
  started_at: null,
  completed_at: null,
  cancelled_at: null,
  status_reason: null,
  proposed_start: null,
  proposed_at: null,
  requested_start: null,
  requested_at: null,
  customer_reschedule_count: 0,
  counter_subtotal_cents: null,
  counter_at: null,
  customer_reconfirmed_at: null,
  reconfirm_requested_at: null,
} satisfies Partial<Booking>;

/** The first booking stays, and so do confirmed dates too near to be cancelled. */
function cancelDates(store: DemoTables, series: SeriesRow, reason: string): void {
  // Leaving the active status also makes `generateSeries` return at once, so no further dates
  // appear.
  series.status = 'stopped';
  series.stop_reason = reason;
  const now = Date.now();
  // With a cutoff of 24 hours, an accepted visit 20 hours away stays and one 30 hours away is
  // cancelled. One exactly at the cutoff stays too, since the comparison is strict.
  const cutoff = now + store.rules().cancellation_cutoff_hours * HOUR_MS;
  for (const booking of bookingsOf(store, series)) {
    if (booking.id === series.origin_booking_id) continue;
    const isLater = booking.status === 'accepted' && toMs(booking.scheduled_start) > cutoff;
    // Pending dates are cancelled however near they are, as nobody has confirmed them. Completed,
    // running or already closed bookings are left as they are.
    if (booking.status !== 'pending' && !isLater) continue;
    booking.status = 'cancelled';
    booking.cancelled_at = iso(now);
    booking.updated_at = iso(now);
    booking.status_reason = reason;
    // The status is changed here without `setStatus`, so the payment has to be settled here as
    // well, after the new status is in place.
    settle(store, booking);
  }
}

/** The series of an account, on either side, newest first. */
export const mySeries = (store: DemoTables, userId: string): BookingSeries[] =>
  store.series
    .filter((row) => row.customer_id === userId || row.professional_id === userId)
    .reverse()
    .map((row) => seriesView(store, row, userId));

/** Either party ends a series; the other one is told. */
export function stopSeries(store: DemoTables, userId: string, seriesId: string): BookingSeries {
  const series = store.series.find((row) => row.id === seriesId);
  // Someone outside the series gets the same error as for an unknown id, which does not reveal
  // that it exists.
  if (!series || ![series.customer_id, series.professional_id].includes(userId)) {
    fail('BOOKING_NOT_FOUND');
  }
  if (series.status !== 'pending' && series.status !== 'active') fail('INVALID_TRANSITION');
  const isCustomer = series.customer_id === userId;
  cancelDates(
    store,
    series,
    isCustomer ? 'Série arrêtée par le client' : 'Série arrêtée par le professionnel',
  );
  // The view is built after the cancellation, so it already shows the stopped status and the
  // reason.
  const view = seriesView(store, series, userId);
  store.notify(
    isCustomer ? series.professional_id : series.customer_id,
    'booking_series',
    'Série arrêtée',
    `« ${view.service_name} » : les prochaines dates ne seront plus créées.`,
    series.origin_booking_id,
  );
  return view;
}
