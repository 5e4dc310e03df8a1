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
