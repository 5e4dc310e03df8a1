/*
 * Takes a weekly series of visits through the demo API: the customer asks, the professional
 * agrees, the later dates are booked, and either the series is stopped or its request is refused.
 * The clock is faked because the booking horizon, passed dates and the cancellation cutoff are
 * measured from the current time. Tests change rows of the store directly to set up a case, then
 * act through the API, switching accounts with `as` before each side's step.
 */
import { DAY_MS, HOUR_MS, toMs } from '@/core/domain/instants';
import { DEMO_IDS } from '../seed/demoAccounts';
import { iso } from '../store/rows';
import { NOW, openDemo } from '../openDemo.fixture';

beforeEach(() => jest.useFakeTimers({ now: NOW }));
// Without this, a clock moved by `setSystemTime` would carry over into later tests.
afterEach(() => jest.useRealTimers());

/** A request for cleaning, two days ahead, whose professional accepts series. */
function open() {
  const demo = openDemo();
  const origin = demo.store.bookings[0];
  const category = demo.store.categories.find((row) => row.slug === 'menage');
  const service = demo.store.services.find((row) => row.id === origin?.service_id);
  const offer = demo.offersOf(DEMO_IDS.professional).find((row) => row.service_id === service?.id);
  if (!origin || !category || !service || !offer) throw new Error('The demo lacks cleaning');
  // Both gates of `recurrenceAllowed` are opened here: the category of the service and the flag on
  // the professional's own offer.
  service.category_id = category.id;
  offer.recurrence_allowed = true;
  return { ...demo, origin, offer, first: toMs(origin.scheduled_start) };
}

it('books the dates of the next weeks once the professional agrees', async () => {
  const { api, as, first, origin, store } = open();
  expect(await api.customer.canRepeat(origin.id)).toBe(true);
  const series = await api.customer.requestSeries(origin.id, 'weekly', null);
  // A booking that already started a series cannot start another.
  expect(await api.customer.canRepeat(origin.id)).toBe(false);

  // What the first visit alone is given or has agreed on must not come back each week.
  Object.assign(origin, {
    discount_cents: 1000,
    total_cents: origin.total_cents - 1000,
    counter_subtotal_cents: 100,
    customer_reschedule_count: 2,
    requested_start: origin.scheduled_start,
  });
  // This takes the time of the third date, 14 days after the first, so that one date of the series
  // meets a conflict.
  const busy = first + 14 * DAY_MS;
  store.bookings.push({
    ...origin,
    id: 'busy',
    series_id: null,
    status: 'accepted',
    scheduled_start: iso(busy),
    scheduled_end: iso(busy + HOUR_MS),
  });

  as(DEMO_IDS.professional);
  const { booking_ids, status } = await api.pro.respondSeries(series.id, true);
  expect(status).toBe('active');
  const dates = booking_ids.map((id) => store.booking(id));
  // The taken date is still created, but waits as pending instead of being skipped. With no
  // maximum given, the horizon ends the list after day 21.
  expect(dates.map((row) => [row?.status, (toMs(row?.scheduled_start) - first) / DAY_MS])).toEqual([
    ['accepted', 0],
    ['accepted', 7],
    ['pending', 14],
    ['accepted', 21],
  ]);
  // The later visits cost the full price: the total is rebuilt from subtotal and travel fee, so
  // the 1000 cents taken off the first visit do not return.
  const total = origin.subtotal_cents + origin.travel_fee_cents;
  expect(dates[1]).toMatchObject({
    reference: expect.stringMatching(/^DEMO\d{4}$/),
    total_cents: total,
    discount_cents: 0,
    counter_subtotal_cents: null,
    customer_reschedule_count: 0,
    requested_start: null,
  });
  expect(store.paymentOf(dates[1]?.id ?? '')).toMatchObject({
    amount_cents: total,
    status: 'not_due',
  });
  expect(store.notifications[0]).toMatchObject({
    user_id: DEMO_IDS.professional,
    title: 'Une date de la série demande votre accord',
  });

  as(DEMO_IDS.customer);
  // Two hours before the second visit, that date is too near to cancel and the first booking is
  // exempt. The pending date goes, and so does the accepted one on day 21, which lies beyond the
  // cutoff.
  jest.setSystemTime(first + 7 * DAY_MS - 2 * HOUR_MS);
  await api.customer.stopSeries(series.id);
  expect(dates.map((row) => row?.status)).toEqual([
    'accepted',
    'accepted',
    'cancelled',
    'cancelled',
  ]);
  expect(dates.map((row) => store.paymentOf(row?.id ?? '')?.status)).toEqual([
    'not_due',
    'not_due',
    'void',
    'void',
  ]);
  await expect(api.customer.stopSeries(series.id)).rejects.toMatchObject({
    code: 'INVALID_TRANSITION',
  });
});

it('books no date that has passed when the answer comes late', async () => {
  const { api, as, first, origin, store } = open();
  store.setStatus(origin.id, 'accepted', { id: null, role: 'system' });
  const series = await api.customer.requestSeries(origin.id, 'weekly', 4);
  // On day 15 the dates of days 7 and 14 have passed. They still use up indexes 2 and 3, so only
  // index 4, on day 21, joins the first booking.
  jest.setSystemTime(first + 15 * DAY_MS);
  as(DEMO_IDS.professional);
  const { booking_ids } = await api.pro.respondSeries(series.id, true);
  expect(booking_ids.map((id) => store.booking(id)?.series_index)).toEqual([1, 4]);
});

it.each([
  ['VALIDATION', 5, {}, true],
  ['INVALID_TRANSITION', 4, { status: 'cancelled' }, true],
  ['RECURRENCE_NOT_ALLOWED', 4, {}, false],
] as const)('refuses a series with %s', async (code, count, fields, isAllowed) => {
  // Each case spoils one thing about a request that would otherwise pass: the count, the status of
  // the first booking, or the offer's flag.
  const { api, offer, origin, store } = open();
  Object.assign(origin, fields);
  offer.recurrence_allowed = isAllowed;
  await expect(api.customer.requestSeries(origin.id, 'weekly', count)).rejects.toMatchObject({
    code,
  });
  // A refused request leaves nothing behind, neither a series row nor a link on the booking.
  expect([store.series, origin.series_id]).toEqual([[], undefined]);
});
