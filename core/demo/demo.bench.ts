/*
 * Measures the demo on a store filled with 5,000 extra bookings. The store, the api and the inputs
 * are built once when the module loads, so apart from the first benchmark, which builds a store of
 * its own, the runs share that data and do not time its making. Each benchmark pairs a run with a
 * limit in milliseconds.
 */
import type { Booking } from '@/core/api/records';
import { DAY_MS } from '@/core/domain/instants';
import { addDays, localDay } from '@/core/domain/zonedTime';
import { bookingPage } from './rules/bookingPage';
import { DEMO_IDS } from './seed/demoAccounts';
import { DemoApi } from './DemoApi';
import { DemoStore } from './DemoStore';
import { slots } from './rules/freeSlots';
import { iso } from './store/rows';

/** A store after years of use: all of it between one client and one professional. */
function busyStore(): DemoStore {
  const store = new DemoStore();
  const [model] = store.bookings;
  const payment = model && store.paymentOf(model.id);
  if (!model || !payment) throw new Error('The demo opens without bookings');
  // One booking a day, going back from now: i = 0 starts now and i = 4999 starts 4,999 days ago.
  // Every fiftieth is accepted, which makes 100 accepted and 4,900 completed.
  for (let i = 0; i < 5000; i++) {
    const start = Date.now() - i * DAY_MS;
    const booking: Booking = {
      ...model,
      id: `bench-${i}`,
      status: i % 50 === 0 ? 'accepted' : 'completed',
      scheduled_start: iso(start),
      scheduled_end: iso(start + 3_600_000),
    };
    store.bookings.push(booking);
    // Gives each added booking a payment of its own, linked by booking_id, as the model booking
    // has.
    store.payments.push({ ...payment, id: `bench-payment-${i}`, booking_id: booking.id });
  }
  return store;
}

const store = busyStore();
const api = new DemoApi(store, () => DEMO_IDS.customer);
const offerId =
  store.proServices.find((row) => row.professional_id === DEMO_IDS.professional)?.id ?? '';
const serviceIds = store.services.map((row) => row.id);
const today = localDay(Date.now());
/**
 * Thirty days in a row, with today as the first.
 */
const month = Array.from({ length: 30 }, (_, i) => addDays(today, i));

export const benchmarks: { name: string; limitMs: number; run: () => void }[] = [
  { name: 'demo: a new store', limitMs: 50, run: () => new DemoStore() },
  {
    name: 'demo: a page of past bookings among 5,000',
    limitMs: 5,
    run: () => void bookingPage(store, DEMO_IDS.customer, { active: false, offset: 0, limit: 30 }),
  },
  {
    name: 'demo: a month of free slots among 5,000 bookings',
    limitMs: 5,
    run: () => month.forEach((day) => slots(store, offerId, day, 1)),
  },
  {
    name: 'demo: the listings of every service',
    limitMs: 5,
    run: () => void api.listProListings(serviceIds, null, 'home'),
  },
];
