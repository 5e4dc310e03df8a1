/*
 * Checks what a client can do with bookings, offers, reports, waitlists and favourites, by calling
 * the demo's API and then looking at its store. The clock is frozen at NOW before each test, and
 * open builds a demo with its seeded bookings by name. These are the store's own rows: tests
 * change them to set a scene, and see in them what a call has written. Where both sides take part,
 * as switches the account between calls. Refusals are compared by their error code through codeOf.
 */
import type { Booking } from '@/core/api/records';
import { DAY_MS, HOUR_MS, toMs } from '@/core/domain/instants';
import { DEMO_IDS } from '../seed/demoAccounts';
import { iso } from '../store/rows';
import { NOW, openDemo } from '../openDemo.fixture';

// Deadlines, lead times and the dates written out below all depend on a fixed present.
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

function open() {
  const demo = openDemo();
  // The names rest on the order of the seeded bookings, so a change of that order breaks the tests
  // here. The check below only notices missing rows.
  const [pending, accepted, running] = demo.store.bookings;
  const completed = demo.store.bookings[4];
  if (!pending || !accepted || !running || !completed) throw new Error('The demo lacks bookings');
  return { ...demo, customer: demo.api.customer, pending, accepted, running, completed };
}

/**
 * Turns success and failure alike into a text, so that one table can expect either. Success gives
 * 'done', whatever the call returned.
 */
const codeOf = (attempt: Promise<unknown>): Promise<string> =>
  attempt.then(
    () => 'done',
    (error: { code: string }) => error.code,
  );

/** Two people work there, and the booking is for the one who is busy at that time. */
function fillMember({ store, accepted }: ReturnType<typeof open>, booking: Booking, start: string) {
  // The second person stays free, so a refusal can only come from the choice of the first.
  for (const id of ['nour', 'samir']) {
    const row = { id, professional_id: DEMO_IDS.professional, name: id };
    store.team.push({ ...row, is_active: true, created_at: iso() });
  }
  booking.team_member_id = 'nour';
  // A copy of the confirmed booking that holds nour for one hour from the given start.
  store.bookings.push({
    ...accepted,
    id: 'other',
    team_member_id: 'nour',
    scheduled_start: start,
    scheduled_end: iso(toMs(start) + HOUR_MS),
  });
}

// The limit itself still counts as in time: three hours before the start works, one millisecond
// later doesn't.
it.each([
  [3 * HOUR_MS, 'done'],
  [3 * HOUR_MS - 1, 'CANCELLATION_WINDOW_PASSED'],
])('cancels a confirmed booking %i ms before its start: %s', async (left, expected) => {
  const { accepted, customer, store } = open();
  jest.setSystemTime(toMs(accepted.scheduled_start) - left);
  expect(await codeOf(customer.cancelBooking(accepted.id, ' '))).toBe(expected);
  if (expected !== 'done') return;
  // The reason given was a blank, so the standard text takes its place.
  expect(accepted.status_reason).toBe('Annulée par le client');
  expect(store.paymentOf(accepted.id)?.status).toBe('void');
});

it('answers nothing on a request past its deadline', async () => {
  const { customer, pending } = open();
  // Both proposals are put in place, so the refusals below come from the deadline and not from a
  // lack of something to answer.
  pending.proposed_start = iso(NOW.getTime() + 3 * DAY_MS);
  pending.counter_subtotal_cents = 15000;
  // The deadline is already over at the very instant of expires_at.
  jest.setSystemTime(toMs(pending.expires_at));
  expect(await codeOf(customer.cancelBooking(pending.id))).toBe('INVALID_TRANSITION');
  expect(await codeOf(customer.respondSlotProposal(pending.id, true))).toBe('NO_PROPOSAL');
  expect(await codeOf(customer.respondPriceCounter(pending.id, true))).toBe('NO_PRICE_PROPOSAL');
  expect(await codeOf(customer.rescheduleBooking(pending.id, pending.proposed_start))).toBe(
    'INVALID_TRANSITION',
  );
});

it('confirms attendance once, within the last day', async () => {
  const { accepted, customer, store } = open();
  const count = () => store.notifications.length;
  const before = count();
  // One millisecond more than a day ahead is too early, exactly a day is not.
  jest.setSystemTime(toMs(accepted.scheduled_start) - DAY_MS - 1);
  expect(await codeOf(customer.reconfirmBooking(accepted.id))).toBe('RECONFIRM_NOT_AVAILABLE');
  jest.setSystemTime(toMs(accepted.scheduled_start) - DAY_MS);
  await customer.reconfirmBooking(accepted.id);
  // The repetition must succeed without sending a second notification.
  await customer.reconfirmBooking(accepted.id);
  expect(count()).toBe(before + 1);
});

describe('a time proposed by the professional', () => {
  const start = '2026-05-07T09:00:00.000Z';

  it('confirms the request at that time', async () => {
    const { customer, pending, store } = open();
    pending.proposed_start = start;
    const booking = await customer.respondSlotProposal(pending.id, true);
    expect(booking).toMatchObject({
      status: 'accepted',
      scheduled_start: start,
      scheduled_end: iso(toMs(start) + booking.duration_minutes * 60_000),
      proposed_start: null,
    });
    // The note shows local time: 09:00 in UTC is 10:00 here.
    expect(store.history.at(-1)?.note).toBe('Rendez-vous déplacé au 07/05/2026 10:00:00');
    expect(await codeOf(customer.respondSlotProposal(pending.id, true))).toBe('NO_PROPOSAL');
  });

  // Taking the time first confirms the request at the client's price, and the price counter-offer
  // can then no longer be answered. Taking the price first leaves the time open, and the subtotal
  // ends 1,000 cents higher.
  it.each([
    ['first, at the client’s own price', ['time', 'price'], 'NO_PRICE_PROPOSAL', 0],
    ['after the price that is proposed too', ['price', 'time'], 'done', 1_000],
  ])('can be taken %s', async (_, order, second, dearer) => {
    const { api, as, customer, pending } = open();
    // The subtotal is read before the counter-offer, because the row itself will change.
    const { id, subtotal_cents } = pending;
    pending.proposed_start = start;
    as(DEMO_IDS.professional);
    await api.pro.counterPrice(id, subtotal_cents + 1_000);
    as(DEMO_IDS.customer);

    const accept = (what = '') =>
      codeOf(
        what === 'time'
          ? customer.respondSlotProposal(id, true)
          : customer.respondPriceCounter(id, true),
      );
    // The awaits in the array run one after the other, so the second answer meets the state that
    // the first has left.
    expect([await accept(order[0]), await accept(order[1])]).toEqual(['done', second]);
    expect(pending).toMatchObject({
      status: 'accepted',
      scheduled_start: start,
      subtotal_cents: subtotal_cents + dearer,
    });
  });

  it('is refused when the person asked for is busy', async () => {
    const demo = open();
    demo.pending.proposed_start = start;
    fillMember(demo, demo.pending, start);
    // A deep copy is needed: the row is live, and compared with itself it would pass whatever the
    // call had changed.
    const before = structuredClone(demo.pending);
    expect(await codeOf(demo.customer.respondSlotProposal(before.id, true))).toBe('SLOT_CONFLICT');
    expect(demo.pending).toEqual(before);
  });
});

describe('a move', () => {
  const start = '2026-05-07T09:00:00.000Z';

  it('brings the deadline of a request forward', async () => {
    const { customer, pending } = open();
    // The seeded request already carries a proposed time, and a move has to wait until that is
    // answered.
    expect(await codeOf(customer.rescheduleBooking(pending.id, start))).toBe('PROPOSAL_PENDING');
    await customer.respondSlotProposal(pending.id, false);
    const soon = '2026-05-04T14:00:00.000Z';
    // The new start is so near that the deadline falls two hours before it, at 12:00 for 14:00.
    expect(await customer.rescheduleBooking(pending.id, soon)).toMatchObject({
      scheduled_start: soon,
      expires_at: '2026-05-04T12:00:00.000Z',
    });
    expect(await codeOf(customer.rescheduleBooking(pending.id, '2026-05-04T11:00:00Z'))).toBe(
      'SLOT_TOO_SOON',
    );
  });

  it('of a confirmed booking is possible twice', async () => {
    const { accepted, customer, store } = open();
    const former = accepted.scheduled_start;
    await customer.rescheduleBooking(accepted.id, start);
    // The message just sent is expected at the front of the list.
    expect(store.notifications[0]?.body).toBe(
      `« ${accepted.service_name} » — 07/05/2026 à 10h00 (avant : 08/05/2026 à 15h00)`,
    );
    await customer.rescheduleBooking(accepted.id, former);
    // Going back to the former time used up the second move, so the third is refused.
    expect(await codeOf(customer.rescheduleBooking(accepted.id, start))).toBe('RESCHEDULE_LIMIT');
  });

  it('waits for a professional who answers by hand', async () => {
    const { accepted, api, as, customer, store } = open();
    // With this switch off, a move is only noted in requested_start; the booking keeps its time
    // until the professional agrees.
    Object.assign(store.professional(DEMO_IDS.professional) ?? {}, { reschedule_auto: false });
    const former = accepted.scheduled_start;
    expect(await customer.rescheduleBooking(accepted.id, start)).toMatchObject({
      scheduled_start: former,
      requested_start: start,
    });
    as(DEMO_IDS.professional);
    expect((await api.pro.answerReschedule(accepted.id, true)).scheduled_start).toBe(start);
  });

  // Two times are open at once here: 09:00 asked for by the client and 11:00 proposed by the
  // professional. Whichever is agreed on, both fields must be emptied, or an outdated question
  // could still be answered.
  it.each([
    ['the client takes the time proposed instead', '2026-05-07T11:00:00.000Z'],
    ['the professional grants it after all', start],
  ])('leaves nothing to answer once %s', async (_, agreed) => {
    const { accepted, api, as, customer, store } = open();
    Object.assign(store.professional(DEMO_IDS.professional) ?? {}, { reschedule_auto: false });
    await customer.rescheduleBooking(accepted.id, start);
    as(DEMO_IDS.professional);
    await api.pro.proposeSlot(accepted.id, '2026-05-07T11:00:00.000Z');
    if (agreed === start) await api.pro.answerReschedule(accepted.id, true);
    as(DEMO_IDS.customer);
    if (agreed !== start) await customer.respondSlotProposal(accepted.id, true);
    expect(accepted).toMatchObject({
      scheduled_start: agreed,
      requested_start: null,
      proposed_start: null,
    });
  });

  it('needs the person whom the client chose', async () => {
    const demo = open();
    fillMember(demo, demo.accepted, start);
    const { id } = demo.accepted;
    // samir would be free, but the move doesn't pass the booking on to someone else.
    expect(await codeOf(demo.customer.rescheduleBooking(id, start))).toBe('INVALID_SLOT');
    // A text that is no date gets the same code as a time that is taken.
    expect(await codeOf(demo.customer.rescheduleBooking(id, 'tomorrow'))).toBe('INVALID_SLOT');
  });
});

it('keeps the price when a counter-offer comes too late for the time', async () => {
  const { accepted, customer, pending, store } = open();
  // The rival copies the confirmed booking, so it is with the same professional, and takes over
  // the start and end of the request.
  const rival = { ...accepted, id: 'rival', scheduled_start: pending.scheduled_start };
  store.bookings.push({ ...rival, scheduled_end: pending.scheduled_end });
  pending.counter_subtotal_cents = 15000;
  // The payment is compared too, since accepting a price would change both rows.
  const before = structuredClone([pending, store.paymentOf(pending.id)]);
  expect(await codeOf(customer.respondPriceCounter(pending.id, true))).toBe('SLOT_CONFLICT');
  expect([pending, store.paymentOf(pending.id)]).toEqual(before);

  // The rival was pushed last, so this removes it. The same counter-offer then goes through, which
  // shows that the refusal had left it open.
  store.bookings.pop();
  expect(await customer.respondPriceCounter(pending.id, true)).toMatchObject({
    status: 'accepted',
    subtotal_cents: 15000,
    total_cents: 15000 + pending.travel_fee_cents,
    counter_subtotal_cents: null,
  });
});

// The visit costs 20000 and the extra 23000. The total is 43000 in both cases; the reward is taken
// off only what is to be paid, so 43000 - 20000 leaves 23000.
it.each([
  [0, 43000],
  [20000, 23000], // A free visit stays free: only the extra is paid.
])('with a reward of %i, an accepted extra leaves %i to pay', async (reward, toPay) => {
  const { customer, running, store } = open();
  running.loyalty_discount_cents = reward;
  const [extra] = await customer.listExtras(running.id);
  await customer.respondExtra(extra?.id ?? '', true);
  expect(running).toMatchObject({ extras_cents: 23000, total_cents: 43000 });
  expect(store.paymentOf(running.id)).toMatchObject({
    amount_cents: toPay,
    professional_payout_cents: toPay,
  });
  // The message names the amount to pay and not the total: 430 DH without a reward, 230 DH with
  // it.
  expect(store.notifications[0]?.body).toContain(
    `230 DH acceptés. Nouveau total à encaisser : ${toPay / 100} DH.`,
  );
  expect(await codeOf(customer.respondExtra(extra?.id ?? '', false))).toBe('EXTRA_CLOSED');
});

it('reviews a completed booking once', async () => {
  const { completed, customer, pending, store } = open();
  expect(await codeOf(customer.submitReview(completed.id, 4.5, ''))).toBe('INVALID_RATING');
  expect(await codeOf(customer.submitReview(pending.id, 5, ''))).toBe('REVIEW_NOT_ELIGIBLE');
  // Kept as a number beforehand, because the review raises the count that the store holds.
  const count = store.professional(DEMO_IDS.professional)?.rating_count ?? 0;
  const review = await customer.submitReview(completed.id, 4, ' Très bien ');
  expect(review).toMatchObject({ comment: 'Très bien', status: 'published' });
  expect(store.professional(DEMO_IDS.professional)?.rating_count).toBe(count + 1);
  expect(await codeOf(customer.submitReview(completed.id, 4, ''))).toBe('REVIEW_ALREADY_EXISTS');
});

// Only reports that were accepted count towards the three. The bad photo path and the duplicate
// use up nothing, so the third success is the one for the confirmed booking.
it('takes three reports a day, and one of each kind for a booking', async () => {
  const { accepted, customer, pending } = open();
  const report = (booking: Booking, category: 'safety' | 'other', paths: string[] = []) =>
    codeOf(customer.reportIncident(booking.id, category, 'Il était menaçant.', paths));
  expect(await report(pending, 'safety', ['someone/photo'])).toBe('INVALID_PHOTO_PATH');
  expect(await report(pending, 'safety')).toBe('done');
  expect(await report(pending, 'safety')).toBe('REPORT_ALREADY_OPEN');
  expect(await report(pending, 'other')).toBe('done');
  expect(await report(accepted, 'safety')).toBe('done');
  expect(await report(accepted, 'other')).toBe('RATE_LIMITED');
  // The latest comes first, and the report on the other booking is left out.
  expect((await customer.myReports(pending.id)).map((row) => row.category)).toEqual([
    'other',
    'safety',
  ]);
});

it('waits for a time on ten days at most, once for each', async () => {
  const { customer, offersOf, store } = open();
  // The tenth of May is closed for this professional, which is why the list of days below leaves
  // it out.
  store.exceptions.push({ professional_id: DEMO_IDS.professional, day: '2026-05-10' });
  const offerId = offersOf(DEMO_IDS.professional)[0]?.id ?? '';
  const join = (day: string, from?: string, to?: string) =>
    codeOf(customer.joinSlotWaitlist(offerId, day, from, to));
  expect(await join('2026-05-03')).toBe('INVALID_SLOT');
  expect(await join('2026-05-05', '10:00', '09:00')).toBe('INVALID_SLOT');
  expect(await join('2026-05-10')).toBe('PRO_CLOSED_DAY');
  // Ten days in all: six from the 4th to the 9th and four from the 11th to the 14th.
  const days = [4, 5, 6, 7, 8, 9, 11, 12, 13, 14].map((d) => `2026-05-${`${d}`.padStart(2, '0')}`);
  for (const day of days) expect(await join(day)).toBe('done');
  expect(await join('2026-05-15')).toBe('WAITLIST_LIMIT');
  // The 14th is already on the list, so this renews its entry instead of adding an eleventh, and
  // the limit doesn't apply.
  expect(await join('2026-05-14', '09:00')).toBe('done');
  const entries = await customer.mySlotWaitlist();
  expect(entries).toHaveLength(10);
  expect(entries.at(-1)?.from_time).toBe('09:00:00');
});

it('gives the phone of a salon that expects the client, and of nobody else', async () => {
  const { accepted, customer, store } = open();
  expect(await customer.getProPhone(accepted.id)).toBeNull();
  const inSalon = store.bookings.find((row) => row.professional_id === DEMO_IDS.salon);
  if (!inSalon) throw new Error('The demo lacks a salon booking');
  // The seeded booking is forced into the one state that shows the number. Once it is completed,
  // the number is withheld again.
  Object.assign(inSalon, { status: 'accepted', location_mode: 'salon' });
  expect(await customer.getProPhone(inSalon.id)).toMatch(/\d{9}/);
  inSalon.status = 'completed';
  expect(await customer.getProPhone(inSalon.id)).toBeNull();
});

it('lists the favourites that are still there, the latest first', async () => {
  const { customer, store } = open();
  // The first professional is added twice on purpose: it must neither appear twice nor move to the
  // front.
  for (const id of [DEMO_IDS.professional, DEMO_IDS.salon, DEMO_IDS.professional]) {
    await customer.addFavorite(id);
  }
  const ids = async () => (await customer.listFavorites()).map((row) => row.id);
  expect(await ids()).toEqual([DEMO_IDS.salon, DEMO_IDS.professional]);
  // A suspended professional vanishes from the list without the client having removed anything.
  Object.assign(store.professional(DEMO_IDS.salon) ?? {}, { status: 'suspended' });
  expect(await ids()).toEqual([DEMO_IDS.professional]);
  expect(await codeOf(customer.addFavorite(DEMO_IDS.draft))).toBe('NOT_FOUND');
});
