/*
 * Plays random operations on a demo store under a faked clock and looks for broken rules after
 * each one that succeeds or is refused. openMarket supplies the store and the operations. A
 * successful answer is spoiled before the checks, so that a row shared with the store can show up
 * as a wrong booking. `state` holds a snapshot from step to step, which lets a refusal be checked
 * for leftovers. wrongBookings judges bookings one by one, doubleBookings judges them against each
 * other.
 */
import { blocksSlot, transitionAllowed } from '@/core/domain/bookingStatus';
import { ApiError } from '@/core/domain/errors';
import { MINUTE_MS, toMs } from '@/core/domain/instants';
import type { BookingStatus } from '@/core/domain/types';
import type { DemoStore } from './DemoStore';
import { NothingToDo, openMarket } from './market.fixture';
import { proView } from './rules/proView';

const NOW = new Date('2026-05-04T07:30:00Z');
const STEPS = 400;

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

it('sells no time twice and keeps every price whole, whatever people do in whatever order', async () => {
  const done = new Set<string>();
  const refused = new Set<string>();
  let names: string[] = [];
  for (const seed of [1, 2]) {
    // The first seed moves the clock on, so the second has to be set back to the same start.
    jest.setSystemTime(NOW);
    const { store, random, next, operations } = openMarket(seed);
    names = Object.keys(operations);
    const statuses = new Map<string, BookingStatus>();
    let state: string | null = written(store);
    let step = 0;
    while (step < STEPS) {
      const name = next();
      const faults: string[] = [];
      try {
        spoil(await operations[name]());
        done.add(name);
        state = null;
      } catch (error) {
        // With nothing to act on, no step is used up and the clock stays, so STEPS counts real
        // attempts.
        if (error instanceof NothingToDo) continue;
        if (!(error instanceof ApiError)) throw error;
        refused.add(error.code);
        if (written(store) !== state) faults.push(`${error.code}, yet something was written`);
      }
      faults.push(...wrongBookings(store, statuses), ...doubleBookings(store));
      if (faults.length > 0) throw new Error(`${seed}/${step} ${name}: ${faults.join(', ')}`);
      step++;
      jest.setSystemTime(Date.now() + random() * 20 * MINUTE_MS);
      // A success (null) or an expiry may change the store, so the snapshot is taken anew.
      // Otherwise the next refusal would be blamed for that change.
      if (store.expireDue() > 0 || state === null) state = written(store);
    }
  }
  expect(names.filter((name) => !done.has(name))).toEqual([]);
  expect([...refused]).toEqual(expect.arrayContaining(['SLOT_CONFLICT', 'BOOKING_NOT_FOUND']));
});

/** All that the operations may write. */
const written = ({ notifications, seq, ...store }: DemoStore): string =>
  JSON.stringify([
    [notifications.length, seq, store.bookings, store.history, store.payments, store.series],
    [store.paymentEvents, store.extras, store.urgents, store.blocks, store.clients],
    [store.disputes, store.redemptions, store.professionals.map((row) => row.completed_count)],
  ]);

/** Ruins an answer. Was it no copy, the store's own rows are wrong from now on. */
function spoil(answer: unknown): void {
  if (typeof answer !== 'object' || answer === null) return;
  for (const [name, value] of Object.entries(answer)) {
    spoil(value);
    Object.assign(answer, { [name]: 'spoiled' });
  }
}

function wrongBookings(store: DemoStore, statuses: Map<string, BookingStatus>): string[] {
  const requests = new Set<string>();
  return store.bookings.flatMap((booking) => {
    const { status, subtotal_cents, travel_fee_cents, discount_cents, total_cents } = booking;
    const before = statuses.get(booking.id) ?? status;
    statuses.set(booking.id, status);
    const request = `${booking.customer_id} ${booking.client_request_id}`;
    const isSecond = requests.has(request);
    requests.add(request);

    // For example 10000 + 1500 - 1000 + 500 gives 11000, which must be total_cents. A loyalty
    // discount of 1000 comes off afterwards, so the payment must read 10000.
    const parts = subtotal_cents + travel_fee_cents - discount_cents + (booking.extras_cents ?? 0);
    const clientPays = total_cents - (booking.loyalty_discount_cents ?? 0);
    const view = proView(store, booking);
    // A missing payment becomes NaN, which fails `===` and `>=`, so the truths about the payment
    // are reported as broken.
    const { amount_cents, commission_due_cents, professional_payout_cents } = view.payment ?? {
      amount_cents: NaN,
      commission_due_cents: NaN,
      professional_payout_cents: NaN,
    };
    const length = toMs(booking.scheduled_end) - toMs(booking.scheduled_start);
    const truths = {
      [`${before} may become ${status}`]: before === status || transitionAllowed(before, status),
      'one request, one booking': !isSecond,
      'the parts add up': parts === total_cents,
      'both read the same price': clientPays === amount_cents && view.paid_cents === amount_cents,
      'the shares add up': commission_due_cents + professional_payout_cents === amount_cents,
      'nobody pays to work': commission_due_cents >= 0 && professional_payout_cents >= 0,
      'it lasts as long as sold': length === booking.duration_minutes * MINUTE_MS,
    };
    return Object.entries(truths).flatMap(([truth, holds]) => (holds ? [] : `not “${truth}”`));
  });
}

function doubleBookings(store: DemoStore): string[] {
  const busy = [
    ...store.bookings
      .filter((row) => blocksSlot(row.status))
      .map((row) => ({ ...row, starts_at: row.scheduled_start, ends_at: row.scheduled_end })),
    ...store.blocks,
  ].filter((row) => toMs(row.ends_at) > Date.now());
  return busy.flatMap((one) => {
    // The number of rows at once can only rise where one starts, so looking at the starts finds
    // the fullest moment. A row that ends at 10:00 does not meet one that starts at 10:00.
    const atOnce = busy.filter(
      (row) =>
        row.professional_id === one.professional_id &&
        row.starts_at <= one.starts_at &&
        row.ends_at > one.starts_at,
    );
    const team = store.team.filter((row) => row.professional_id === one.professional_id);
    const people = atOnce.flatMap((row) => row.team_member_id ?? []);
    const isClosed = atOnce.some(
      (row) => 'kind' in row && row.kind === 'block' && !row.team_member_id,
    );
    // A block without a team member fills the single seat itself, so even one booking beside it is
    // too many. Otherwise a team of three takes three at once, and an empty team counts as one
    // seat.
    const seats = isClosed ? 1 : Math.max(1, team.length);
    // Free seats do not help when one member is taken twice: two entries in `people` then make a
    // set of one.
    const isDouble = atOnce.length > seats || new Set(people).size < people.length;
    return isDouble ? `${one.starts_at} is sold twice` : [];
  });
}
