/*
 * Plays a random market on a demo store, as material for tests. openMarket fills the store, then
 * returns named operations and next, which draws the name of one to run. An operation signs in as
 * an account by setting the shared signedIn, then calls the API, which reads that variable. The
 * seed fixes the random numbers, but times still come from the clock. Operations must run one
 * after another, because some wait between signing in and their last call.
 */
import type { Booking } from '@/core/api/records';
import { isActive } from '@/core/domain/bookingStatus';
import { DAY_MS, HOUR_MS, toMs } from '@/core/domain/instants';
import type { BookingStatus } from '@/core/domain/types';
import { addDays, localDay } from '@/core/domain/zonedTime';
import { DEMO_IDS } from './seed/demoAccounts';
import { DemoApi } from './DemoApi';
import { DemoStore } from './DemoStore';
import { iso } from './store/rows';

/**
 * The first is in the opening store; populate adds the other two as copies of it.
 */
const customers = [DEMO_IDS.customer, 'lina', 'omar'];
// Most want to go to the salon, so that its people are hard to get.
const professionals = [DEMO_IDS.professional, DEMO_IDS.homePro, DEMO_IDS.salon, DEMO_IDS.salon];
const WEEK_MS = 7 * DAY_MS;
const members = ['nour', 'samir'];

/** The same numbers for the same seed, each from 0 up to 1. */
function randomNumbers(seed: number): () => number {
  // Each number comes from the state before it. With a whole seed from 0 to below 2 ** 32 the
  // product stays under 2 ** 53, so it is exact and the sequence repeats. Seed 0 gives about 0.236
  // first.
  let state = seed;
  return () => (state = (state * 1_664_525 + 1_013_904_223) % 2 ** 32) / 2 ** 32;
}

/** Three clients, two professionals alone and a salon of two, who do things at random. */
export function openMarket(seed: number) {
  const store = new DemoStore();
  // Odd seeds run with commissions and even ones without, so two seeds in a row cover both.
  populate(store, seed % 2 === 1);
  const random = randomNumbers(seed);
  const chance = (share: number) => random() < share;
  const pick = <Item>(items: readonly Item[]): Item => {
    // With four items, a draw of 0.99 gives index 3. An empty list gives index 0, which holds
    // undefined, and so ends the operation with NothingToDo.
    const item = items[Math.floor(random() * items.length)];
    if (item === undefined) throw new NothingToDo();
    return item;
  };
  let signedIn = DEMO_IDS.customer;
  // The function reads signedIn at the time of asking, so setting the variable is enough to change
  // account.
  const api = new DemoApi(store, () => signedIn);
  const { customer, pro } = api;

  /** A booking to do something with, signed in as that party; now and then the wrong ones. */
  const take = (party: 'customer_id' | 'professional_id', ...statuses: BookingStatus[]) => {
    // Both the booking and the account are right in at least 0.95 × 0.95, or about 90%, of the
    // calls. The rest try the refusals. If no booking has a fitting status, the pick usually
    // throws NothingToDo.
    const fitting = store.bookings.filter((row) => statuses.includes(row.status));
    const booking = pick(chance(0.95) ? fitting : store.bookings);
    signedIn = chance(0.95) ? booking[party] : pick([...customers, ...professionals]);
    return booking;
  };
  const byClient = (...statuses: BookingStatus[]) => take('customer_id', ...statuses);
  const byPro = (...statuses: BookingStatus[]) => take('professional_id', ...statuses);
  /** One that waits for an answer, signed in as who owes it. */
  const waiting = (name: keyof Booking, party: 'customer_id' | 'professional_id') => {
    // A field that is null counts as nothing to answer, and so does a booking that is no longer
    // active.
    const booking = pick(store.bookings.filter((row) => row[name] && isActive(row.status)));
    signedIn = booking[party];
    return booking.id;
  };
  /** Within the next hours, now and then a week later, when series have their dates. */
  const soon = () =>
    iso(Math.ceil(Date.now() / HOUR_MS + random() * 8) * HOUR_MS + (chance(0.3) ? WEEK_MS : 0));
  const freeStart = async (offerId: string) => {
    // Today or tomorrow, and then one of the first four free times, so that bookings crowd into
    // few slots.
    const day = addDays(localDay(Date.now()), Math.floor(random() * 2));
    return pick((await customer.getAvailableSlots(offerId, day, 1)).slice(0, 4)).slot_start;
  };
  // With a service id, finds the professional's offer for it; without one, picks among their first
  // four offers.
  const offerOf = (professionalId: string, serviceId?: string) =>
    pick(
      store.proServices
        .filter((row) => row.professional_id === professionalId)
        .filter((row, i) => (serviceId ? row.service_id === serviceId : i < 4)),
    );

  const operations = {
    book: async () => {
      signedIn = pick(customers);
      const professionalId = pick(professionals);
      const inSalon = professionalId === DEMO_IDS.salon;
      const offer = offerOf(professionalId);
      const addressId = store.addresses.find((row) => row.user_id === signedIn)?.id ?? '';
      // Only 200 request ids exist, so a long run sends some of them again. The subtotal sent now
      // and then is the price divided by 1.1, in whole hundreds: 5,500 cents gives 5,000.
      return customer.createBooking({
        requestId: `request ${Math.floor(random() * 200)}`,
        offerId: offer.id,
        addressId: inSalon ? null : addressId,
        start: chance(0.9) ? await freeStart(offer.id) : soon(),
        quantity: 1,
        photoPaths: ['photo'],
        promoCode: chance(0.2) ? 'DEMO10' : null,
        offerSubtotalCents: chance(0.2) ? Math.round(offer.price_cents / 110) * 100 : null,
        teamMemberId: inSalon && chance(0.7) ? pick(members) : null,
      });
    },
    accept: async () => pro.respond(byPro('pending').id, true),
    refuse: async () => pro.respond(byPro('pending').id, false),
    proposeTime: async () => pro.proposeSlot(byPro('pending', 'accepted').id, soon()),
    answerTime: async () => {
      const id = waiting('proposed_start', 'customer_id');
      return customer.respondSlotProposal(id, chance(0.7));
    },
    proposePrice: async () => {
      const booking = byPro('pending');
      // From 0.7 up to 1.7 times the subtotal, in whole hundreds of cents: a draw of 0.5 turns
      // 10,000 into 12,000.
      const cents = Math.round((booking.subtotal_cents * (0.7 + random())) / 100) * 100;
      return pro.counterPrice(booking.id, cents);
    },
    answerPrice: async () => {
      const id = waiting('counter_subtotal_cents', 'customer_id');
      return customer.respondPriceCounter(id, chance(0.7));
    },
    move: async () => {
      const booking = byClient('pending', 'accepted');
      const offer = offerOf(booking.professional_id, booking.service_id);
      return customer.rescheduleBooking(booking.id, await freeStart(offer.id));
    },
    answerMove: async () => {
      const id = waiting('requested_start', 'professional_id');
      return pro.answerReschedule(id, chance(0.8));
    },
    moveByHand: async () => {
      signedIn = pick(professionals);
      return pro.setRescheduleAuto(chance(0.5));
    },
    cancelAsClient: async () => customer.cancelBooking(byClient('pending', 'accepted').id),
    cancelAsPro: async () => pro.cancel(byPro('accepted').id, 'Je suis malade'),
    start: async () => pro.start(byPro('accepted').id),
    complete: async () => pro.complete(byPro('in_progress').id),
    declareCash: async () => pro.declareCashReceived(byPro('completed').id),
    dispute: async () =>
      customer.openDispute(byClient('in_progress', 'completed').id, 'other', 'Rien ne va plus.'),
    proposeExtra: async () => {
      const booking = byPro('in_progress');
      return pro.proposeExtra({
        bookingId: booking.id,
        description: 'Un joint à changer',
        labourCents: 5_000,
        partsCents: 2_000,
        photoPaths: [`${booking.professional_id}/photo`],
      });
    },
    answerExtra: async () => {
      const extra = pick(store.extras.filter((row) => row.status === 'proposed'));
      signedIn = store.booking(extra.booking_id)?.customer_id ?? '';
      return customer.respondExtra(extra.id, chance(0.8));
    },
    reward: async () => {
      const booking = byPro('accepted', 'in_progress');
      // Makes a reward ready in half of the calls; the others use whatever the store already
      // holds.
      if (chance(0.5)) store.loyaltyReady.set(booking.id, 'Un brushing offert');
      return pro.applyLoyaltyReward(booking.id, pick(['none', 'free', 'discount']), 3_000);
    },
    askSeries: async () => {
      // Only bookings outside a series can start one, so those with a series_id are left out.
      const single = store.bookingsOfPro(DEMO_IDS.homePro).filter((row) => !row.series_id);
      const booking = pick(single.filter((row) => isActive(row.status)));
      signedIn = booking.customer_id;
      return customer.requestSeries(booking.id, pick(['weekly', 'biweekly']), 4);
    },
    answerSeries: async () => {
      signedIn = DEMO_IDS.homePro;
      // The slice holds the newest series or nothing, and with nothing pick throws NothingToDo
      // instead of passing undefined on.
      return pro.respondSeries(pick(store.series.slice(-1)).id, chance(0.8));
    },
    stopSeries: async () => {
      const series = pick(store.series);
      signedIn = chance(0.5) ? series.customer_id : series.professional_id;
      return customer.stopSeries(series.id);
    },
    callUrgently: async () => {
      signedIn = pick(customers);
      // Asks for a service of the same professional who signs in for acceptUrgent, so that there
      // can be someone to take it.
      const offer = offerOf(DEMO_IDS.professional);
      const home = store.addresses.find((row) => row.user_id === signedIn);
      return customer.createUrgentRequest(offer.service_id, home?.id ?? '');
    },
    acceptUrgent: async () => {
      signedIn = DEMO_IDS.professional;
      return pro.acceptUrgentRequest(pick(store.urgents.slice(-1)).id);
    },
    closeTime: async () => {
      signedIn = pick(professionals);
      const start = soon();
      const kind = pick(['block', 'appointment'] as const);
      const teamMemberId = signedIn === DEMO_IDS.salon && chance(0.7) ? pick(members) : null;
      const end = iso(toMs(start) + HOUR_MS);
      return pro.addBlock({ start, end, kind, label: 'Nadia', teamMemberId });
    },
    assign: async () => {
      signedIn = DEMO_IDS.salon;
      // store.blocks also holds the blocks of the other professionals, so some ids do not belong
      // to the salon.
      const items = [...store.bookingsOfPro(signedIn), ...store.blocks];
      return pro.assignTeamMember(pick(items).id, chance(0.3) ? null : pick(members));
    },
  };
  const often = ['book', 'book', 'accept', 'move', 'start', 'complete'] as const;
  const all = Object.keys(operations) as (keyof typeof operations)[];
  // The six frequent entries come in four times, then all 26 names once, 50 in total. "book"
  // stands there 9 times, or 18%, "accept" 5 times, and a name outside the frequent ones once.
  const names = [...often, ...often, ...often, ...often, ...all];
  return { store, random, operations, next: () => pick(names) };
}

/** Thrown when an operation finds nothing to be done with. */
export class NothingToDo extends Error {}

/**
 * Prepares the opening store: adds the other clients, each with a home, and the salon's two
 * members, then sets the limits high enough for a long run.
 */
function populate(store: DemoStore, withCommissions: boolean): void {
  const [customer] = store.profiles;
  const [home] = store.addresses;
  if (!customer || !home) throw new Error('The demo opens without a client');
  for (const id of customers.slice(1)) {
    store.profiles.push({ ...customer, id });
    store.addresses.push({ ...home, id: `home of ${id}`, user_id: id });
  }
  for (const id of members) {
    const member = { id, name: id, is_active: true, created_at: iso() };
    store.team.push({ ...member, professional_id: DEMO_IDS.salon });
  }
  store.teamChoice.add(DEMO_IDS.salon);

  const settings = new Map<string, number | boolean>([
    ['commissions_enabled', withCommissions],
    ['new_customer_pending_limit', 20],
    ['max_pending_bookings_per_customer', 20],
    ['max_bookings_per_hour', 100],
    ['urgent_request_minutes', 300],
  ]);
  // Only rows already present are changed. ?? keeps the old value for a key that is not in the
  // map, yet lets false through, which even seeds need to turn commissions off.
  for (const row of store.settings) row.value = settings.get(row.key) ?? row.value;
}
