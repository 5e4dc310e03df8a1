/*
 * Takes bookings through their life in the demo: answering a request, moving it, starting and
 * completing the job, then cash, rewards and extras. Tests begin from the first three seeded
 * bookings and often edit the stored rows directly, to set up what a client would have done or a
 * state that would take many calls to reach. Calls then go through the professional's API, and
 * both the returned view and the store are compared. The faked clock lets deadlines be tested to
 * the millisecond.
 */
import type { Booking } from '@/core/api/records';
import { DAY_MS, HOUR_MS, MINUTE_MS, toMs } from '@/core/domain/instants';
import { DEMO_IDS } from '../seed/demoAccounts';
import { DemoApi } from '../DemoApi';
import { DemoStore } from '../DemoStore';
import { iso } from '../store/rows';

const NOW = new Date('2026-05-04T09:30:00Z').getTime();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

function open() {
  const store = new DemoStore();
  const { pro } = new DemoApi(store, () => DEMO_IDS.professional);
  // The names rest on the order of the seed: its first three bookings must be a pending, an
  // accepted and a running one.
  const [pending, accepted, running] = store.bookings;
  if (!pending || !accepted || !running) throw new Error('The demo opens without bookings');
  return { store, pro, pending, accepted, running };
}

/** Another request to the same professional. */
function addRequest(store: DemoStore, fields: Partial<Booking>): Booking {
  // The id comes from the current number of bookings, so it differs with each one added. Fields
  // that are not given are those of the first booking.
  const booking = { ...(store.bookings[0] as Booking), id: `r${store.bookings.length}`, ...fields };
  store.bookings.push(booking);
  return booking;
}

const codeOf = (attempt: Promise<unknown>): Promise<string> =>
  attempt.then(
    () => 'done',
    (error: { code: string }) => error.code,
  );

it('takes a booking from the request to the cash', async () => {
  const { store, pro, pending } = open();
  const completed = store.professional(DEMO_IDS.professional)?.completed_count ?? 0;
  expect(await pro.respond(pending.id, true)).toMatchObject({
    status: 'accepted',
    contact_visible: true,
  });

  const start = toMs(pending.scheduled_start);
  // A job may start from 60 minutes before its planned time: 61 minutes is refused and exactly 60
  // is accepted.
  jest.setSystemTime(start - 61 * MINUTE_MS);
  expect(await codeOf(pro.start(pending.id))).toBe('TOO_EARLY_TO_START');
  jest.setSystemTime(start - 60 * MINUTE_MS);
  await pro.start(pending.id);
  // Once the job has started, the professional can no longer cancel it.
  expect(await codeOf(pro.cancel(pending.id, 'Je suis malade'))).toBe('INVALID_TRANSITION');
  await pro.complete(pending.id);

  expect(await pro.declareCashReceived(pending.id)).toMatchObject({
    status: 'completed',
    paid_cents: 20000,
    payment: { status: 'cash_declared', amount_cents: 20000, professional_payout_cents: 20000 },
  });
  expect(await codeOf(pro.declareCashReceived(pending.id))).toBe('PAYMENT_NOT_DECLARABLE');
  // The refused second declaration must not leave an event, so the list holds the first one only.
  expect(store.paymentEvents).toMatchObject([{ new_values: { amount_cents: 20000 } }]);
  expect(store.professional(DEMO_IDS.professional)?.completed_count).toBe(completed + 1);
  const told = store.notifications.filter((row) => row.booking_id === pending.id);
  // Notifications are stored with the newest first, so the steps read backwards.
  expect(told.map((row) => row.title).slice(0, 3)).toEqual([
    'Prestation terminée',
    'Prestation commencée',
    'Demande acceptée',
  ]);
});

it('answers with the expired booking when the deadline has passed', async () => {
  const { store, pro, pending } = open();
  // The deadline itself already counts as passed.
  jest.setSystemTime(toMs(pending.expires_at));
  expect(await codeOf(pro.proposeSlot(pending.id, iso(NOW + 3 * DAY_MS)))).toBe(
    'INVALID_TRANSITION',
  );
  // The first answer does not fail but returns the booking as expired, so the professional sees
  // what became of it. A second answer then meets a booking that is no longer open and is refused.
  expect((await pro.respond(pending.id, true)).status).toBe('expired');
  expect(store.notifications.map((row) => row.type)).not.toContain('booking_accepted');
  expect(await codeOf(pro.respond(pending.id, true))).toBe('INVALID_TRANSITION');
});

it('says why a request is refused, and why a booking is cancelled', async () => {
  const { store, pro, pending, accepted } = open();
  // A reason of only spaces counts as none and gets the standard text.
  expect((await pro.respond(pending.id, false, ' ')).status_reason).toBe(
    'Refusée par le professionnel',
  );
  // Both ids are unknown, which shows the order of the checks: the four letters of the first
  // reason are refused before the booking is looked up.
  expect(await codeOf(pro.cancel('unknown', 'tard'))).toBe('REASON_REQUIRED');
  expect(await codeOf(pro.cancel('unknown', 'En retard'))).toBe('BOOKING_NOT_FOUND');
  await pro.cancel(accepted.id, ' Malade ');
  expect(accepted).toMatchObject({ status: 'cancelled', status_reason: 'Malade' });
  expect(store.paymentOf(accepted.id)?.status).toBe('void');
});

// The listed price is 19,990 centimes. Offers of 16,000 and 29,900 pass while 15,900 and 30,000
// fall outside the range. The 16,050 lies inside it but is not a whole number of dirhams.
it.each([
  [15_900, {}, 'OFFER_OUT_OF_RANGE'],
  [16_000, {}, 'done'],
  [16_050, {}, 'OFFER_OUT_OF_RANGE'],
  [18_000, {}, 'OFFER_OUT_OF_RANGE'], // The present price.
  [29_900, {}, 'done'],
  [30_000, {}, 'OFFER_OUT_OF_RANGE'],
  [16_000, { status: 'accepted' }, 'INVALID_TRANSITION'],
] as const)('a counter-offer of %i for 199.90 DH %j: %s', async (cents, fields, expected) => {
  const { pro, pending } = open();
  // The row in the store is changed itself, so the API call sees these prices and the status.
  Object.assign(pending, { listed_subtotal_cents: 19_990, subtotal_cents: 18_000, ...fields });
  expect(await codeOf(pro.counterPrice(pending.id, cents))).toBe(expected);
  expect(pending.counter_subtotal_cents ?? null).toBe(expected === 'done' ? cents : null);
});

describe('another time', () => {
  const busy = NOW + 5 * DAY_MS;
  // Each start is a function because the first case has to read the booking that the test opens.
  // Thirty days ahead is the last moment allowed.
  it.each([
    ['the present one', (b: Booking) => b.scheduled_start, 'INVALID_SLOT'],
    ['past', () => iso(NOW - 1), 'INVALID_SLOT'],
    ['30 days ahead', () => iso(NOW + 30 * DAY_MS), 'done'],
    ['further', () => iso(NOW + 30 * DAY_MS + 1), 'INVALID_SLOT'],
    ['no time', () => 'demain', 'INVALID_SLOT'],
    ['when the same person works', () => iso(busy), 'SLOT_CONFLICT'],
    ['right after that', () => iso(busy + HOUR_MS), 'done'],
  ])('%s', async (_, start, expected) => {
    const { store, pro, pending } = open();
    // Samir is free throughout. The booking belongs to Nour, so his free time must not hide a
    // conflict in her agenda.
    for (const id of ['nour', 'samir']) {
      store.team.push({
        id,
        professional_id: DEMO_IDS.professional,
        name: id,
        is_active: true,
        created_at: iso(),
      });
    }
    pending.team_member_id = 'nour';
    // Gives Nour a confirmed hour at the busy time. A job that begins exactly when it ends does
    // not overlap with it.
    addRequest(store, {
      status: 'accepted',
      team_member_id: 'nour',
      scheduled_start: iso(busy),
      scheduled_end: iso(busy + HOUR_MS),
    });
    const before = pending.proposed_start;
    const asked = start(pending);
    expect(await codeOf(pro.proposeSlot(pending.id, asked))).toBe(expected);
    expect(pending.proposed_start).toBe(expected === 'done' ? asked : before);

    // The client asking for it meets the same agenda.
    if (expected === 'INVALID_SLOT') return;
    // Writes the client's wish straight into the booking. The invalid times have left the test by
    // now, because a wish that has passed is not refused with that code: the planned time is kept
    // instead, as the next test shows.
    pending.requested_start = asked;
    expect(await codeOf(pro.answerReschedule(pending.id, true))).toBe(expected);
    expect(pending.scheduled_start === asked).toBe(expected === 'done');
  });

  it('keeps the planned one when the time asked for has passed', async () => {
    const { store, pro, accepted } = open();
    const planned = accepted.scheduled_start;
    accepted.requested_start = iso(NOW - 1);
    // The professional says yes, but the time is already gone, so the booking stays where it was
    // and the client is told so.
    const view = await pro.answerReschedule(accepted.id, true);
    expect(view).toMatchObject({ scheduled_start: planned, requested_start: null });
    expect(store.notifications[0]?.title).toBe('Le professionnel garde le créneau prévu');
    // The first answer cleared the wish, so nothing is left to answer.
    expect(await codeOf(pro.answerReschedule(accepted.id, true))).toBe('NO_PROPOSAL');
  });

  it('counts a move of a confirmed booking', async () => {
    const { pro, accepted } = open();
    accepted.requested_start = iso(NOW + 6 * DAY_MS);
    // The end is worked out again from the new start and the duration; keeping the old one would
    // stretch or invert the booking.
    expect(await pro.answerReschedule(accepted.id, true)).toMatchObject({
      scheduled_start: iso(NOW + 6 * DAY_MS),
      scheduled_end: iso(NOW + 6 * DAY_MS + accepted.duration_minutes * MINUTE_MS),
      customer_reschedule_count: 1,
    });
  });
});

// The price is 20,000 centimes. A discount must leave something to pay, so 19,999 leaves 1 and
// 20,000 is refused; only the free mode goes down to 0. Refused values leave the price untouched.
it.each([
  ['free', null, 'done', 0],
  ['discount', 5_000, 'done', 15_000],
  ['discount', 19_999, 'done', 1],
  ['discount', 20_000, 'VALIDATION', 20_000],
  ['discount', 0.5, 'VALIDATION', 20_000],
  ['discount', null, 'VALIDATION', 20_000],
] as const)('a reward “%s” of %s: %s, %i to pay', async (mode, cents, expected, paid) => {
  const { store, pro, accepted } = open();
  // A function, because the same request is made twice: before the reward is ready and after.
  const apply = () => codeOf(pro.applyLoyaltyReward(accepted.id, mode, cents));
  expect(await apply()).toBe('REWARD_NOT_READY');
  store.loyaltyReady.set(accepted.id, 'Un brushing offert');
  expect(await apply()).toBe(expected);
  expect(store.paymentOf(accepted.id)?.amount_cents).toBe(paid);
  // Taking the reward away brings back the full price, whichever mode was applied before.
  expect((await pro.applyLoyaltyReward(accepted.id, 'none')).payment?.amount_cents).toBe(20_000);
});

describe('extras', () => {
  // The path has to begin with the professional's id to be accepted as their own photo.
  const photo = `${DEMO_IDS.professional}/photo`;
  const proposal = {
    description: 'Joint à changer, appelez le 0612345678',
    labourCents: 10_000,
    partsCents: 0,
    photoPaths: [photo],
  };

  // Limits apply to labour and parts together: 10,000 and 490,000 reach exactly the 500,000
  // allowed. The negative labour would still give a sum of 4,000, so each part has to be checked
  // by itself. The last path starts with the right id but climbs out of its folder.
  it.each([
    [{}, 'done'],
    [{ description: 'Ici ' }, 'DESCRIPTION_TOO_SHORT'],
    [{ labourCents: 900 }, 'INVALID_AMOUNT'],
    [{ labourCents: 10_050 }, 'INVALID_AMOUNT'],
    [{ labourCents: -1000, partsCents: 5000 }, 'INVALID_AMOUNT'],
    [{ partsCents: 490_000 }, 'done'],
    [{ partsCents: 490_100 }, 'EXTRA_TOO_HIGH'],
    [{ photoPaths: [] }, 'PHOTO_REQUIRED'],
    [{ photoPaths: Array<string>(4).fill(photo) }, 'EXTRA_PHOTOS_MAX'],
    [{ photoPaths: [`${DEMO_IDS.salon}/photo`] }, 'INVALID_PHOTO_PATH'],
    [{ photoPaths: [`${photo}/../x`] }, 'INVALID_PHOTO_PATH'],
  ])('%j: %s', async (fields, expected) => {
    const { store, pro, running } = open();
    const propose = () => pro.proposeExtra({ ...proposal, bookingId: running.id, ...fields });
    // The running job comes with an open proposal, which blocks the first attempt until it is
    // withdrawn.
    expect(await codeOf(propose())).toBe('EXTRA_PENDING');
    const [first] = await pro.listExtras([running.id]);
    await pro.withdrawExtra(first?.id ?? '');
    expect(await codeOf(propose())).toBe(expected);
    // The withdrawn proposal stays in the store, hence 1 even when the new one is refused.
    expect(store.extras).toHaveLength(expected === 'done' ? 2 : 1);
    expect(JSON.stringify(store.notifications)).not.toContain('0612345678');
  });

  it('takes the price of a technical visit off the labour, once', async () => {
    const { store, pro, running } = open();
    // The seeded proposal would block the new one.
    store.extras = [];
    running.subtotal_cents = 20_000;
    const service = store.services.find((row) => row.id === running.service_id);
    if (service) service.is_technical_visit = true;

    const bookingId = running.id;
    const work = { ...proposal, bookingId, labourCents: 15_000, partsCents: 8_000 };
    const first = await pro.proposeExtra(work);
    // The visit cost 20,000 and covers all 15,000 of labour, so only the 8,000 of parts is left to
    // pay.
    expect(first).toMatchObject({ visit_deduction_cents: 15_000, amount_cents: 8_000 });
    expect(store.notifications[0]?.body).toContain('80 DH en plus (visite de 150 DH déduite).');
    // Only accepted extras use up the visit, and an open one would block the next proposal.
    for (const extra of store.extras) extra.status = 'accepted';
    const second = await pro.proposeExtra({ ...proposal, bookingId });
    // Of the 20,000, 5,000 is left, which halves the 10,000 of labour.
    expect(second).toMatchObject({ visit_deduction_cents: 5_000, amount_cents: 5_000 });
  });
});

it('keeps to the notices that professionals may ask for', async () => {
  const { store, pro } = open();
  expect(await pro.setMinLead(60)).toBe(60);
  expect(await codeOf(pro.setMinLead(45))).toBe('VALIDATION');
  // The refused 45 must leave the earlier choice in place.
  expect(store.professional(DEMO_IDS.professional)?.min_lead_minutes).toBe(60);
  expect(await pro.setMinLead(null)).toBeNull();
});

it('hides the client’s address a week after the job', async () => {
  const { pro, running } = open();
  await pro.complete(running.id);
  const shown = async () =>
    (await pro.listBookings()).find((row) => row.id === running.id)?.address_line1;
  // The week runs from completion, which is NOW here. The address is visible up to the last
  // millisecond and gone at exactly seven days.
  jest.setSystemTime(NOW + 7 * DAY_MS - 1);
  expect(await shown()).toBe('12 rue Fictive, résidence Démo');
  jest.setSystemTime(NOW + 7 * DAY_MS);
  expect(await shown()).toBeNull();
});
