/*
 * Checks the rules for agenda entries, attendance, sales and cash totals by calling the demo API
 * and then looking at the store behind it. Each test opens a store of its own, acts as the seeded
 * professional and compares either a returned row or an error code. The clock is faked because
 * several limits depend on the present moment, and some tests move it forward to reach the start
 * of an appointment or the end of a deadline.
 */
import type { AgendaBlockInput, Sale, SaleInput } from '@/core/api/records';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/domain/instants';
import { DEMO_IDS } from '../seed/demoAccounts';
import { DemoApi } from '../DemoApi';
import { DemoStore } from '../DemoStore';
import { iso } from '../store/rows';

// The seeded professional has a job under way then.
const NOW = new Date('2026-05-04T09:30:00Z').getTime();
/**
 * Ten days on is 14 May 2026 at 09:30 UTC. The tests that write the day out as 2026-05-14 depend
 * on this sum.
 */
const FREE = NOW + 10 * DAY_MS;

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

function open() {
  const store = new DemoStore();
  const { pro } = new DemoApi(store, () => DEMO_IDS.professional);
  const offer = store.proServices.find((row) => row.professional_id === DEMO_IDS.professional);
  // Being another professional's row is not enough here: the service itself must be absent from
  // this professional's own offers. With a shared service, addBlock would find an own offer and
  // the NOT_FOUND case would not arise.
  const foreign = store.proServices.find(
    (row) =>
      !store.proServices.some(
        (own) => own.professional_id === DEMO_IDS.professional && own.service_id === row.service_id,
      ),
  );
  if (!offer || !foreign) throw new Error('The demo opens without offers');
  const at = (start: number, minutes = 60) => ({
    start: iso(start),
    end: iso(start + minutes * MINUTE_MS),
  });
  const appointment = (start: number, fields: Partial<AgendaBlockInput> = {}) =>
    pro.addBlock({ ...at(start), kind: 'appointment', label: 'Nadia', ...fields });
  return { store, pro, offer, foreign, at, appointment };
}

/**
 * Turns an outcome into one string, so that a table can list successes and refusals side by side.
 * An error without a code gives undefined, which matches no expected value and fails the test.
 */
const codeOf = (attempt: Promise<unknown>): Promise<string> =>
  attempt.then(
    () => 'done',
    (error: { code: string }) => error.code,
  );

// The lengths are in milliseconds and sit on the edges of the rules. Fourteen hours pass and one
// millisecond more does not; an entry that ends exactly at NOW is already over. A price of 0 is
// still a price, so it is refused on a block but accepted on an appointment.
it.each([
  ['14 hours', 'block', FREE, 14 * HOUR_MS, {}, 'done'],
  ['longer', 'block', FREE, 14 * HOUR_MS + 1, {}, 'INVALID_BLOCK'],
  ['already over', 'block', NOW - HOUR_MS, HOUR_MS, {}, 'INVALID_BLOCK'],
  ['no time at all', 'block', FREE, 0, {}, 'INVALID_BLOCK'],
  ['a block with a price', 'block', FREE, HOUR_MS, { priceCents: 0 }, 'INVALID_BLOCK'],
  ['an appointment for free', 'appointment', FREE, HOUR_MS, { priceCents: 0 }, 'done'],
  ['half a centime', 'appointment', FREE, HOUR_MS, { priceCents: 0.5 }, 'INVALID_AMOUNT'],
  ['over the limit', 'appointment', FREE, HOUR_MS, { priceCents: 10_000_001 }, 'INVALID_AMOUNT'],
  ['a stranger', 'appointment', FREE, HOUR_MS, { clientId: 'unknown' }, 'NOT_FOUND'],
  ['an unknown member', 'block', FREE, HOUR_MS, { teamMemberId: 'unknown' }, 'NOT_FOUND'],
  ['during a job', 'appointment', NOW, HOUR_MS, {}, 'SLOT_CONFLICT'],
] as const)('agenda entry, %s', async (_, kind, start, length, fields, expected) => {
  const { store, pro } = open();
  const clients = store.clients.length;
  const input = { start: iso(start), end: iso(start + length), kind, label: 'Nadia', ...fields };
  expect(await codeOf(pro.addBlock(input))).toBe(expected);
  // The seed holds no blocks, so the count alone shows whether a refused entry left something
  // behind.
  expect(store.blocks).toHaveLength(expected === 'done' ? 1 : 0);
  // An accepted appointment adds its unknown name to the clients, while a block never does. The
  // refused appointments matter too: they must fail before a client is created.
  const isKnown = expected === 'done' && kind === 'appointment';
  expect(store.clients).toHaveLength(clients + (isKnown ? 1 : 0));
});

it('takes a blocked time from clients: everybody’s, or that of one member of the team', async () => {
  const { store, pro, offer, at } = open();
  const { customer } = new DemoApi(store, () => DEMO_IDS.customer);
  const [nour, adam] = [
    await pro.saveTeamMember({ name: 'Nour' }),
    await pro.saveTeamMember({ name: 'Adam' }),
  ];
  await pro.setTeamChoice(true);
  const isFree = async (memberId: string | null) => {
    const slots = await customer.getAvailableSlots(offer.id, '2026-05-14', 1, memberId);
    return slots.some(({ slot_start }) => slot_start === iso(FREE));
  };
  // The answers come in the order no preference, Nour, Adam. With Nour blocked, the first stays
  // true because Adam can still take the job.
  const whoIsFree = () => Promise.all([null, nour.id, adam.id].map(isFree));
  expect(await whoIsFree()).toEqual([true, true, true]);
  const { id } = await pro.addBlock({ ...at(FREE), kind: 'block', teamMemberId: nour.id });
  expect(await whoIsFree()).toEqual([true, false, true]);
  // Nour's block goes first, so that the block without a member alone explains the three refusals
  // that follow.
  await pro.deleteBlock(id);
  await pro.addBlock({ ...at(FREE), kind: 'block' });
  expect(await whoIsFree()).toEqual([false, false, false]);
});

it('takes the price of the service, and knows a client again by name', async () => {
  const { pro, offer, foreign, appointment } = open();
  const first = await appointment(FREE, { serviceId: offer.service_id });
  expect(first.price_cents).toBe(offer.price_cents);
  // Spaces and capitals differ from the first label, yet the same client must be found.
  const second = await appointment(FREE + DAY_MS, { label: ' NADIA ' });
  expect(second.client_id).toBe(first.client_id);
  // An empty label with a known client takes the name from the client's record.
  const named = await appointment(FREE + 2 * DAY_MS, { label: '', clientId: first.client_id });
  expect(named.label).toBe('Nadia');
  expect(await codeOf(appointment(FREE + 3 * DAY_MS, { serviceId: foreign.service_id }))).toBe(
    'NOT_FOUND',
  );
  // Both edges of the window are tested. The first entry ends exactly where the window begins and
  // is left out; the second starts one millisecond before the window closes and is kept.
  const shown = await pro.listBlocks(iso(FREE + HOUR_MS), iso(FREE + DAY_MS + 1));
  expect(shown.map((row) => row.id)).toEqual([second.id]);
});

it('marks who did not come, unless they paid', async () => {
  const { store, pro, appointment } = open();
  const { id } = await appointment(FREE);
  expect(await codeOf(pro.markNoShow(id, true))).toBe('ATTENDANCE_TOO_EARLY');
  // The exact start is enough: attendance is too early only while the start lies ahead.
  jest.setSystemTime(FREE);
  await pro.markNoShow(id, true);
  expect(store.blocks[0]?.no_show_at).toBe(iso(FREE));
  await pro.recordSale({ blockId: id, amountCents: 5000 });
  expect(await codeOf(pro.markNoShow(id, true))).toBe('ALREADY_PAID');
  // A payment blocks setting the mark but not clearing it.
  await pro.markNoShow(id, false);
  expect(store.blocks[0]?.no_show_at).toBeNull();
});

// An amount is required unless the sale is a loyalty one, and 1 centime is the least. The sale
// date may run 5 minutes ahead and is refused once it is more than 7 days back. The cast on the
// payment method gets a wrong value past the type check, so that the check at run time is reached.
it.each([
  [{ amountCents: 1 }, 'done'],
  [{ amountCents: 0 }, 'INVALID_AMOUNT'],
  [{}, 'INVALID_AMOUNT'],
  [{ loyalty: true }, 'done'],
  [{ amountCents: 100, soldAt: iso(NOW + 5 * MINUTE_MS) }, 'done'],
  [{ amountCents: 100, soldAt: iso(NOW + 5 * MINUTE_MS + 1) }, 'INVALID_SALE_DATE'],
  [{ amountCents: 100, soldAt: iso(NOW - 7 * DAY_MS - 1) }, 'INVALID_SALE_DATE'],
  [{ amountCents: 100, soldAt: 'hier' }, 'INVALID_SALE_DATE'],
  [{ amountCents: 100, method: 'cheque' as 'cash' }, 'VALIDATION'],
  [{ amountCents: 100, teamMemberId: 'unknown' }, 'NOT_FOUND'],
  [{ amountCents: 100, blockId: 'unknown' }, 'NOT_FOUND'],
] satisfies [SaleInput, string][])('sale %j: %s', async (input, expected) => {
  const { store, pro } = open();
  const clients = store.clients.length;
  expect(await codeOf(pro.recordSale({ label: 'Nadia', ...input }))).toBe(expected);
  const added = expected === 'done' ? 1 : 0;
  // Sale and client are counted together, because a refused sale must not leave a new client
  // behind.
  expect([store.sales.length, store.clients.length - clients]).toEqual([added, added]);
});

it('counts each sale once, and voided ones nowhere', async () => {
  const { pro, offer, appointment } = open();
  const { id } = await appointment(FREE, { serviceId: offer.service_id });
  jest.setSystemTime(FREE);
  const day = '2026-05-14';
  // No amount is given, so the sale takes the price of the appointment.
  const first = (await pro.recordSale({ blockId: id, method: 'card' })) as Sale;
  expect(first).toMatchObject({ amount_cents: offer.price_cents, label: 'Nadia' });
  expect(await codeOf(pro.recordSale({ blockId: id }))).toBe('ALREADY_PAID');
  await pro.voidSale(first.id);
  expect(await codeOf(pro.voidSale(first.id))).toBe('NOT_FOUND');

  // Voiding the first sale makes the appointment payable again. Without a method this one counts
  // as cash.
  const second = (await pro.recordSale({ blockId: id, amountCents: 7050 })) as Sale;
  expect(await pro.listBlockSales(iso(FREE), iso(FREE + 1))).toMatchObject([
    { sale_id: second.id },
  ]);
  // Deleting the appointment detaches its sale but keeps the money. The 7050 therefore leaves the
  // list of block sales and still shows in the day's total, where two items are listed although
  // only one counts.
  await pro.deleteBlock(id);
  expect(await pro.listBlockSales(iso(FREE), iso(FREE + 1))).toEqual([]);
  expect(await pro.cashSummary(day, day)).toMatchObject({
    total_cents: 7050,
    count: 1,
    outside_cents: 7050,
    walk_in_count: 0,
    by_method: [{ method: 'cash', cents: 7050, count: 1 }],
    items: { length: 2 },
  });

  // One millisecond past 30 days, a sale can no longer be voided.
  jest.setSystemTime(FREE + 30 * DAY_MS + 1);
  expect(await codeOf(pro.voidSale(second.id))).toBe('NOT_FOUND');
});

// Both days count: the 365 days of 2026 and the first two of 2027 make 367, and one more is
// refused. Days must also be in order, padded with zeros and real.
it.each([
  ['2026-05-04', '2026-05-04', 'done'],
  ['2026-01-01', '2027-01-02', 'done'], // 367 days
  ['2026-01-01', '2027-01-03', 'VALIDATION'],
  ['2026-05-04', '2026-05-03', 'VALIDATION'],
  ['2026-5-4', '2026-05-04', 'VALIDATION'],
  ['2026-05-04', '2026-13-01', 'VALIDATION'],
])('cash from %s to %s: %s', async (from, to, expected) =>
  expect(await codeOf(open().pro.cashSummary(from, to))).toBe(expected),
);

it('takes a day from midnight to midnight in Marrakech, without voided payments', async () => {
  const { store, pro } = open();
  const jobs = store.bookings.filter(
    (row) => row.professional_id === DEMO_IDS.professional && row.status === 'completed',
  );
  const [first, second] = jobs;
  if (!first || !second) throw new Error('The demo opens without completed jobs');
  // Marrakech is one hour ahead of UTC here, so 23:00 UTC on 3 May opens 4 May and 23:00 UTC on 4
  // May already belongs to the 5th. The first job counts for the day and the second does not.
  first.completed_at = '2026-05-03T23:00:00.000Z';
  second.completed_at = '2026-05-04T23:00:00.000Z';
  const day = await pro.cashSummary('2026-05-04', '2026-05-04');
  expect(day).toMatchObject({ kavo_count: 1, kavo_cents: 20_000, items: [{ id: first.id }] });

  // Earnings have no date range, so both jobs count: twice 20,000 centimes.
  expect(await pro.earnings()).toEqual({
    completed_count: 2,
    gross_cents: 40_000,
    net_cents: 40_000,
    commission_due_cents: 0,
    commission_settled_cents: 0,
    awaiting_declaration_count: 1,
    upcoming_count: 2,
    upcoming_gross_cents: 40_000,
  });
  const payment = store.paymentOf(first.id);
  if (payment) payment.status = 'void';
  expect((await pro.cashSummary('2026-05-04', '2026-05-04')).count).toBe(0);
  expect((await pro.earnings()).completed_count).toBe(1);
});
