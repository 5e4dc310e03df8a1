/*
 * Reports a professional's money in two ways. The cash summary covers a range of days and merges
 * completed bookings with sales made outside the app into one list of items, from which the totals
 * are computed. The earnings cover all the professional's bookings, without sales or dates, and
 * split the commission into due and settled. Nothing is changed in the store, and amounts are
 * added up in cents.
 */
import type { ProAgendaApi } from '@/core/api/contract';
import type { Booking, CashItem, CashSummary, Payment, Sale } from '@/core/api/records';
import { blocksSlot } from '@/core/domain/bookingStatus';
import { DAY_MS } from '@/core/domain/instants';
import type { SettlementStatus } from '@/core/domain/types';
import { addDays, zonedTimeToUtc } from '@/core/domain/zonedTime';
import { compareInstants } from '../store/compareInstants';
import type { DemoStore } from '../DemoStore';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { iso } from '../store/rows';

const MAX_DAYS = 367;
const MAX_ITEMS = 300;
/**
 * The payment states that count as earned: the service is done, even if the cash has not yet been
 * declared.
 */
const paid: readonly SettlementStatus[] = ['awaiting_cash_declaration', 'cash_declared', 'settled'];

/** What a professional has taken in, through the app and beside it. */
export const demoProMoney = ({
  store,
  user,
  role,
}: DemoFrame): Pick<ProAgendaApi, 'cashSummary' | 'earnings'> => ({
  cashSummary: async (from, to) => {
    const { id } = role('professional');
    // Both ends count, so the same day twice gives 1 and 2026-05-04 to 2026-05-06 gives 3.
    const days = (dayMs(to) - dayMs(from)) / DAY_MS + 1;
    // Written as a negation so that NaN from a malformed day is refused; testing days < 1 || days
    // > MAX_DAYS would let it through.
    if (!(days >= 1 && days <= MAX_DAYS)) fail('VALIDATION');
    const start = iso(zonedTimeToUtc(from, '00:00'));
    // The exclusive end is the midnight that begins the day after the last one, so that day counts
    // in full, whatever its length in local time.
    const end = iso(zonedTimeToUtc(addDays(to, 1), '00:00'));
    // Compares the instants as text, which follows time only while they are all written in the
    // same ISO form.
    const isWithin = (at: string | null): at is string => at !== null && at >= start && at < end;

    const items: CashItem[] = [];
    for (const booking of store.bookingsOfPro(id)) {
      if (booking.status !== 'completed' || !isWithin(booking.completed_at)) continue;
      const payment = store.paymentOf(booking.id);
      // Void payments are left out altogether, unlike voided sales, which stay in the list but out
      // of the totals.
      if (payment && payment.status !== 'void') {
        items.push(bookingItem(booking, payment, booking.completed_at));
      }
    }
    for (const sale of store.sales) {
      if (sale.professional_id === id && isWithin(sale.sold_at)) items.push(saleItem(store, sale));
    }
    // Newest first. Sorting must come before the cut below, or the items kept would not be the
    // latest.
    items.sort((a, b) => compareInstants(b.at, a.at));
    // The totals cover all items, while the list stops at MAX_ITEMS; in a busy period the listed
    // amounts can add up to less than the total.
    return { from, to, ...totals(store, items), items: items.slice(0, MAX_ITEMS) };
  },

  earnings: async () => {
    const rows = store.bookingsOfPro(user().id).map((booking) => ({
      isUpcoming: blocksSlot(booking.status),
      payment: store.paymentOf(booking.id),
    }));
    // Returning an empty array drops the row, and the result is typed without undefined.
    const payments = rows.flatMap(({ payment }) =>
      payment && paid.includes(payment.status) ? payment : [],
    );
    const isSettled = (payment: Payment) => payment.status === 'settled';
    const upcoming = rows.filter((row) => row.isUpcoming);
    // The gross includes cash still to be declared. Each payment's commission lands in exactly one
    // of the two sums: settled when its status says so, otherwise due. Upcoming bookings without a
    // payment still count but add 0.
    return {
      completed_count: payments.length,
      gross_cents: sum(payments, (row) => row.amount_cents),
      net_cents: sum(payments, (row) => row.professional_payout_cents),
      commission_due_cents: sum(payments, (row) => (isSettled(row) ? 0 : row.commission_due_cents)),
      commission_settled_cents: sum(payments, (row) =>
        isSettled(row) ? row.commission_due_cents : 0,
      ),
      awaiting_declaration_count: payments.filter(
        (row) => row.status === 'awaiting_cash_declaration',
      ).length,
      upcoming_count: upcoming.length,
      upcoming_gross_cents: sum(upcoming, (row) => row.payment?.amount_cents ?? 0),
    };
  },
});

/** NaN for anything but a calendar day. */
const dayMs = (day: string): number =>
  /^\d{4}-\d\d-\d\d$/.test(day) ? Date.parse(`${day}T00:00:00Z`) : NaN;

const sum = <Row>(rows: readonly Row[], valueOf: (row: Row) => number): number =>
  rows.reduce((total, row) => total + valueOf(row), 0);

/**
 * The amount is what the payment asks for, while initial_cents is the booking's own total, so the
 * two can differ.
 */
const bookingItem = (booking: Booking, payment: Payment, at: string): CashItem => ({
  source: 'kavo',
  id: booking.id,
  at,
  amount_cents: payment.amount_cents,
  method: 'cash',
  service_id: booking.service_id,
  label: booking.service_name,
  team_member_id: booking.team_member_id ?? null,
  walk_in: false,
  voided: false,
  initial_cents: booking.total_cents,
  loyalty: Boolean(booking.loyalty_mode),
  loyalty_mode: booking.loyalty_mode ?? null,
});

/**
 * A sale does not record its list price, so initial_cents takes the offer's current price and is
 * null when the service is no longer offered or was not among the offers.
 */
const saleItem = (store: DemoStore, sale: Sale): CashItem => ({
  source: 'sale',
  id: sale.id,
  at: sale.sold_at,
  amount_cents: sale.amount_cents,
  method: sale.method,
  service_id: sale.service_id,
  label: sale.label,
  team_member_id: sale.team_member_id,
  walk_in: sale.is_walk_in,
  voided: sale.voided_at !== null,
  initial_cents:
    store.proServices.find(
      (row) => row.professional_id === sale.professional_id && row.service_id === sale.service_id,
    )?.price_cents ?? null,
  loyalty: sale.loyalty,
});

function totals(
  store: DemoStore,
  items: readonly CashItem[],
): Omit<CashSummary, 'from' | 'to' | 'items'> {
  // Every figure below is built from this list, so voided sales count nowhere.
  const live = items.filter((item) => !item.voided);
  const ofApp = live.filter((item) => item.source === 'kavo');
  const outside = live.filter((item) => item.source === 'sale');
  // Looks the payment up again by booking id, because an item does not carry its payment's status.
  const toDeclare = ofApp.filter(
    ({ id }) => store.paymentOf(id)?.status === 'awaiting_cash_declaration',
  );
  const cents = (rows: readonly CashItem[]) => sum(rows, (item) => item.amount_cents);
  return {
    total_cents: cents(live),
    count: live.length,
    kavo_cents: cents(ofApp),
    kavo_count: ofApp.length,
    outside_cents: cents(outside),
    outside_count: outside.length,
    to_declare_cents: cents(toDeclare),
    to_declare_count: toDeclare.length,
    walk_in_count: live.filter((item) => item.walk_in).length,
    by_member: groupBy(live, (item) => item.team_member_id).map(({ key, ...group }) => ({
      team_member_id: key,
      name: store.team.find((row) => row.id === key)?.name ?? null,
      ...group,
    })),
    by_method: groupBy(live, (item) => item.method).map(({ key, ...group }) => ({
      method: key,
      ...group,
    })),
  };
}

/** The largest sum first. */
function groupBy<Key>(
  items: readonly CashItem[],
  keyOf: (item: CashItem) => Key,
): { key: Key; cents: number; count: number }[] {
  // A Map keeps null as a key of its own and remembers the order in which keys first appear. Items
  // of 500 for A, 300 for B and 400 for A give A 900 with count 2, then B 300 with count 1.
  const groups = new Map<Key, { key: Key; cents: number; count: number }>();
  for (const item of items) {
    const key = keyOf(item);
    const group = groups.get(key) ?? { key, cents: 0, count: 0 };
    group.cents += item.amount_cents;
    group.count += 1;
    groups.set(key, group);
  }
  // Groups with equal sums keep the order of their first item, since the sort is stable.
  return [...groups.values()].sort((a, b) => b.cents - a.cents);
}
