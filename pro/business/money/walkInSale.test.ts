import type { CashItem, CashSummary, Sale, SaleInput } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';

import { createSaleRecorder } from './createSaleRecorder';
import { EMPTY_WALK_IN, walkInSale } from './walkInSale';

const TODAY = '2026-05-04';
/** 10:30 in Marrakech. */
const NOW = Date.parse('2026-05-04T09:30:00Z');

it.each([
  [{}, { amountCents: null, serviceId: 'cut', soldAt: null, loyalty: false }],
  [{ amount: '150,50' }, { amountCents: 15_050 }],
  [{ amount: '١٥٠' }, { amountCents: 15_000 }],
  [{ amount: '150.505' }, 'badAmount'],
  [{ amount: '0' }, 'badAmount'],
  [
    { amount: '0', isReward: true },
    { amountCents: 0, loyalty: true },
  ],
  [{ isReward: true }, { amountCents: 0, loyalty: true }],
  [{ label: ' Nadia 12345 ' }, { label: 'Nadia 12345' }],
  [{ label: 'Nadia 06 12-34' }, 'noPhone'],
  [{ time: '10:30' }, { soldAt: '2026-05-04T09:30:00.000Z' }],
  [{ time: '10:31' }, 'badTime'],
  [{ time: '9:30' }, 'badTime'],
])('reads the sale %j', (typed, expected) => {
  const sale = walkInSale({ ...EMPTY_WALK_IN, ...typed }, 'cut', TODAY, NOW);
  expect({ sale }).toMatchObject({ sale: expected });
});

describe('a sale whose answer is lost', () => {
  const sale = walkInSale(EMPTY_WALK_IN, 'cut', TODAY, NOW) as SaleInput;

  /** A register that stores, and a line that may fail on the way there or back. */
  function open() {
    const items: CashItem[] = [];
    const line = { reaches: true, answers: true };
    const pass = () => {
      if (!line.answers) throw new ApiError('NETWORK');
    };
    const record = createSaleRecorder({
      recordSale: async ({
        serviceId = null,
        method = 'cash',
        label = '',
        teamMemberId = null,
      }) => {
        if (line.reaches) {
          items.push({
            source: 'sale',
            id: String(items.length),
            service_id: serviceId,
            team_member_id: teamMemberId,
            method,
            label,
            amount_cents: 8_000,
            voided: false,
          } as CashItem);
        }
        pass();
        return { id: String(items.length - 1) } as Sale;
      },
      cashSummary: async () => {
        pass();
        return { items } as CashSummary;
      },
    });
    return { items, line, press: () => record(sale, TODAY, []).then(() => 'recorded', String) };
  }

  it.each([
    ['stored', true],
    ['not stored', false],
  ])('counts once, whether it was %s', async (_, reaches) => {
    const { items, line, press } = open();
    Object.assign(line, { reaches, answers: false });
    expect(await press()).toMatch('NETWORK');
    Object.assign(line, { reaches: true, answers: true });
    expect(await press()).toBe('recorded');
    expect(items).toHaveLength(1);
    // The next client buys the same.
    await press();
    expect(items).toHaveLength(2);
    // And a third, whose sale never arrived, while the day on screen is still the old one.
    Object.assign(line, { reaches: false, answers: false });
    await press();
    Object.assign(line, { reaches: true, answers: true });
    await press();
    expect(items).toHaveLength(3);
  });
});
