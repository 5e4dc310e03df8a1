import { NothingToDo, openMarket } from '@/core/demo/market.fixture';
import { DemoApi } from '@/core/demo/DemoApi';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { ApiError } from '@/core/domain/errors';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/core/domain/instants';
import { isPaid, monthlyRevenue } from '@/core/domain/statistics';
import { addDays, localDay } from '@/core/domain/zonedTime';
import { loadDictionary } from '@/core/i18n/dictionaries';
import { createTranslator } from '@/core/i18n/translate';
import { earningsLists, loyaltyText, splitDeclared, TZ } from '@/pro/kit';
import { proText } from '@/pro/texts';

import { receiptOf } from './receiptOf';

const START = Date.parse('2026-04-28T08:00:00Z');
const END = Date.parse('2026-06-02T20:00:00Z');
const MONTH = '2026-05';
const professionals = [DEMO_IDS.professional, DEMO_IDS.homePro, DEMO_IDS.salon] as const;
const MONEY_MATTERS = ['proposeExtra', 'answerExtra', 'reward', 'declareCash'] as const;

beforeAll(() => loadDictionary('fr'));
beforeEach(() => jest.useFakeTimers({ now: START }));
afterEach(() => jest.useRealTimers());

it.each([1, 3])(
  'agrees in the register, the earnings, the receipts and the statistics: month %d',
  async (seed) => {
    const { store, random, next, operations } = openMarket(seed);
    let step = 0;
    while (Date.now() < END) {
      await attempt(operations[random() < 0.3 ? pick(random, MONEY_MATTERS) : next()]);
      if (random() < 0.1) {
        const id = pick(random, professionals);
        const { pro } = new DemoApi(store, () => id);
        const loyalty = random() < 0.3;
        const amountCents = Math.round(random() * 30_000) + (loyalty ? 0 : 1);
        await attempt(() => pro.recordSale({ amountCents, loyalty }));
        const sale = store.sales.findLast((row) => row.professional_id === id);
        if (sale && random() < 0.3) await attempt(() => pro.voidSale(sale.id));
      }
      step += 1;
      const pause = step % 40 === 0 ? random() * 30 * HOUR_MS : random() * 20 * MINUTE_MS;
      jest.setSystemTime(Date.now() + pause);
      store.expireDue();
    }

    const seen = { extras: 0, discounts: 0, rewards: 0, voids: 0, pending: 0 };
    for (const id of professionals) {
      const { pro } = new DemoApi(store, () => id);
      const bookings = await pro.listBookings();
      const { done, awaiting } = earningsLists(bookings);
      const paid = done.filter(isPaid);
      const inMonth = paid.filter((row) => localDay(row.completed_at ?? '').startsWith(MONTH));

      // The register, day by day and as a whole.
      const month = await pro.cashSummary(`${MONTH}-01`, `${MONTH}-31`);
      const days = { total: 0, kavo: 0, outside: 0, pending: 0 };
      for (let day = `${MONTH}-01`; day.startsWith(MONTH); day = addDays(day, 1)) {
        const summary = await pro.cashSummary(day, day);
        const { to_declare_cents: _, to_declare_count: __, ...older } = summary;
        expect(splitDeclared(older, awaiting)).toEqual(splitDeclared(summary, awaiting));
        days.total += summary.total_cents;
        days.kavo += summary.kavo_cents;
        days.outside += summary.outside_cents;
        days.pending += splitDeclared(summary, awaiting).pendingCents;
        seen.voids += summary.items.filter((item) => item.voided).length;
      }
      const split = splitDeclared(month, awaiting);
      expect(days).toEqual({
        total: month.total_cents,
        kavo: month.kavo_cents,
        outside: month.outside_cents,
        pending: split.pendingCents,
      });
      expect(split.declaredCents + split.pendingCents).toBe(days.kavo + days.outside);
      seen.pending += split.pendingCount;

      // The statistics.
      const months = monthlyRevenue(bookings, TZ, Date.now(), 12);
      expect(months.find((row) => row.month === MONTH)).toMatchObject({
        count: month.kavo_count,
        amount_cents: month.kavo_cents,
      });

      // The earnings, from the first day on.
      const earnings = await pro.earnings();
      expect(earnings.gross_cents).toBe(months.reduce((sum, row) => sum + row.amount_cents, 0));
      expect(earnings.awaiting_declaration_count).toBe(awaiting.size);

      // The receipts, line by line.
      const receipts = inMonth.map((booking) => {
        const receipt = receiptOf(
          booking,
          booking.payment?.amount_cents ?? NaN,
          { professional: '', service: '' },
          { tx: proText('fr'), locale: 'fr', money: String, dateTime: String },
          createTranslator('fr'),
        );
        const parts = receipt.amounts.filter(([label]) => label !== loyaltyText('fr').initial);
        const total = Number(receipt.total[1]);
        expect(parts.reduce((sum, [, cents]) => sum + Number(cents), 0)).toBe(total);
        seen.extras += booking.extras_cents ? 1 : 0;
        seen.discounts += booking.discount_cents ? 1 : 0;
        seen.rewards += booking.loyalty_mode ? 1 : 0;
        return total;
      });
      expect(receipts.reduce((sum, cents) => sum + cents, 0)).toBe(month.kavo_cents);
    }
    // A month in which nothing happened would prove nothing.
    expect(Object.entries(seen).filter(([, count]) => count === 0)).toEqual([]);
    expect(Date.now() - START).toBeGreaterThan(30 * DAY_MS);
  },
);

const pick = <Item>(random: () => number, items: readonly [Item, ...Item[]]): Item =>
  items[Math.floor(random() * items.length)] ?? items[0];

async function attempt(act: () => Promise<unknown>): Promise<void> {
  try {
    await act();
  } catch (error) {
    if (!(error instanceof NothingToDo || error instanceof ApiError)) throw error;
  }
}
