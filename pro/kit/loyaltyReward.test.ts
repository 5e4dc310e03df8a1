import {
  bookingLoyalty,
  cashItemLoyalty,
  discountCents,
  loyaltyLine,
  loyaltyLive,
  loyaltyTotals,
} from './loyaltyReward';
import { loyaltyText } from './loyaltyText';

const booking = { total_cents: 20_000 };

it.each([
  [{}, null],
  [{ loyalty_mode: 'free', paid_cents: 0 }, [20_000, 0]],
  // 75.50 DH of extra work, accepted after the service was given free.
  [{ loyalty_mode: 'free', total_cents: 27_550, paid_cents: 7_550 }, [20_000, 7_550]],
  [{ loyalty_mode: 'discount' }, [0, 20_000]],
  [{ loyalty_mode: 'discount', loyalty_discount_cents: 5_000 }, [5_000, 15_000]],
  [{ loyalty_mode: 'discount', loyalty_discount_cents: 90_000 }, [20_000, 0]],
  [{ loyalty_mode: 'discount', loyalty_discount_cents: 5_000, paid_cents: 0 }, [5_000, 0]],
] as const)('reads what a reward is worth and what is paid: %j', (change, expected) => {
  const reward = bookingLoyalty({ ...booking, ...change });
  expect(reward && [reward.discount, reward.paid]).toEqual(expected);
});

it.each([
  [{ amount_cents: 0 }, null],
  [{ amount_cents: 0, loyalty: true }, ['free', 0]],
  [{ amount_cents: 3_000, loyalty: true, initial_cents: 10_000 }, ['discount', 7_000]],
  [{ amount_cents: 12_000, loyalty: true, initial_cents: 10_000 }, ['discount', 0]],
] as const)('reads the reward of a sale: %j', (item, expected) => {
  const reward = cashItemLoyalty(item);
  expect(reward && [reward.mode, reward.discount]).toEqual(expected);
});

it.each([
  ['', 20_000, null],
  [' 12 ', 1_300, 1_200],
  ['12', 1_299, null],
  ['1', 150, null],
  ['1', 200, 100],
  ['0', 20_000, null],
  ['12,5', 20_000, null],
  ['000050', 20_000, 5_000],
  ['0000050', 20_000, null],
])('takes "%s" off %d centimes or not', (text, price, cents) => {
  expect(discountCents(text, price)).toBe(cents);
});

it('writes a reward in one line', () => {
  const money = (cents: number) => `${cents / 100} DH`;
  const line = (reward: Parameters<typeof loyaltyLine>[0]) =>
    loyaltyLine(reward, money, loyaltyText('de'));
  expect(line({ mode: 'discount', initial: 20_000, discount: 5_000, paid: 15_000 })).toBe(
    'Prix initial 200 DH · Fidélité : −50 DH · Encaissé 150 DH',
  );
  expect(line({ mode: 'free', initial: null, discount: 0, paid: 0 })).toBe(
    'Fidélité : offerte · Encaissé 0 DH',
  );
});

it('adds up the rewards of completed services since a date', () => {
  const row = {
    ...booking,
    loyalty_mode: 'free' as const,
    status: 'completed' as const,
    scheduled_start: '2026-05-04T10:00:00Z',
    completed_at: null,
  };
  const rows = [
    row,
    { ...row, completed_at: '2026-05-04T09:59:59Z' },
    { ...row, status: 'disputed' as const },
  ];
  expect(loyaltyTotals(rows, Date.parse('2026-05-04T10:00:00Z'))).toEqual({
    count: 1,
    given_cents: 20_000,
  });
});

it('knows a backend with rewards by its fields, even empty ones', () => {
  expect(loyaltyLive()).toBe(false);
  expect(loyaltyLive([{}], [{}])).toBe(false);
  expect(loyaltyLive([{ paid_cents: null }])).toBe(true);
  expect(loyaltyLive([], [{ loyalty: false }])).toBe(true);
});
