/*
 * Turns an offer, a day and an hour into a booking in the demo's tables. The customer, address and
 * zone are looked up once; `book` then finds the offer's service, category and professional,
 * prices the job, adds it and walks it through `roads` to the wanted status. Each step goes
 * through `setStatus` in the professional's name, not straight into the row.
 */
import type { Booking, ServiceOffer } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { DAY_MS, HOUR_MS } from '@/core/domain/instants';
import type { BookingStatus } from '@/core/domain/types';
import { addBooking } from '../rules/addBooking';
import { expiryFor } from '../rules/expiry';
import { priceOf } from '../rules/quote';
import { setStatus } from '../rules/setStatus';
import type { DemoTables } from '../store/DemoTables';
import { iso } from '../store/rows';
import { DEMO_IDS } from './demoAccounts';

/** The steps by which a seeded booking reaches its status. */
const roads = {
  pending: [],
  accepted: ['accepted'],
  rejected: ['rejected'],
  in_progress: ['accepted', 'in_progress'],
  completed: ['accepted', 'in_progress', 'completed'],
} as const satisfies Partial<Record<BookingStatus, readonly BookingStatus[]>>;

/**
 * Only undefined counts as missing, and `name` completes the error's sentence.
 */
const found = <Row>(row: Row | undefined, name: string): Row => {
  if (row === undefined) throw new Error(`The demo's catalogue lacks ${name}`);
  return row;
};

/** Books for the demo customer, `day` days from now at an hour in UTC. */
export function bookingMaker(store: DemoTables, now: Date) {
  const at = now.getTime();
  // Looked up before `book` exists, so a store without these fails before it gains a booking.
  const customer = found(store.profile(DEMO_IDS.customer), 'its customer');
  const address = found(store.addresses[0], 'an address');
  const zone = found(store.zones[0], 'a zone');

  function book(
    offer: ServiceOffer,
    day: number,
    hourUtc: number,
    target: keyof typeof roads,
  ): Booking {
    const { professional_id, service_id } = offer;
    const service = found(
      store.services.find(({ id }) => id === service_id),
      `service ${service_id}`,
    );
    const category = found(
      store.categories.find(({ id }) => id === service.category_id),
      `category ${service.category_id}`,
    );
    const professional = found(store.professional(professional_id), professional_id);
    const inSalon = professional.kind === 'salon';
    // setUTCHours returns milliseconds, so `start` is a number. From a Monday at 15:20 UTC, day 2
    // and hour 10 give Wednesday at 10:00 UTC.
    const start = new Date(at + day * DAY_MS).setUTCHours(hourUtc, 0, 0, 0);

    // createdAt is the earlier of an hour ago and 48 hours before the start: a job 4 days ahead
    // was made an hour ago, one 12 days back two days before it began.
    const booking = addBooking(store, {
      quote: priceOf(store, {
        offer,
        service,
        category,
        professional,
        zone,
        place: inSalon
          ? { line1: professional.salon_address_line1 || address.line1, details: null }
          : address,
        quantity: service.min_quantity,
        mode: inSalon ? 'salon' : 'home',
        withTravel: true,
      }),
      customer,
      requestId: uuid(),
      reference: store.demoReference(),
      start,
      expiresAt: expiryFor(store, start, now),
      createdAt: iso(Math.min(at - HOUR_MS, start - 48 * HOUR_MS)),
    });
    // A pending booking has no steps and stays as it was added.
    for (const step of roads[target]) {
      const note = step === 'rejected' ? 'Indisponible ce jour' : null;
      setStatus(store, booking.id, step, { id: professional_id, role: 'professional' }, note);
    }
    return booking;
  }
  return { customer, book };
}
