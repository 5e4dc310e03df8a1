import { extraDeductionLeft, extraFormValid, extraInput } from './extraRules';

const typed = { description: 'Remplacer le robinet', labour: '150', parts: '0', photos: 1 };

it.each<[Partial<typeof typed>, boolean]>([
  [{}, true],
  [{ description: '   ' }, false],
  [{ description: 'a'.repeat(299) + ' ' }, true],
  [{ description: 'a'.repeat(300) + ' ' }, false],
  [{ labour: '' }, false],
  [{ labour: ' 5000 ' }, true],
  [{ labour: '5001' }, false],
  [{ labour: '12,5' }, false],
  [{ labour: '-1' }, false],
  [{ labour: '١٢' }, false],
  [{ parts: ' ' }, true],
  [{ parts: '5001' }, false],
  [{ photos: 0 }, false],
  [{ photos: 3 }, true],
  [{ photos: 4 }, false],
])('lets an extra be sent or not: %j, %s', (change, valid) => {
  expect(extraFormValid({ ...typed, ...change })).toBe(valid);
});

it('sends centimes, and no parts for an empty field', () => {
  expect(extraInput('b', { description: ' Joint ', labour: ' 12 ', parts: '' }, ['p'])).toEqual({
    bookingId: 'b',
    description: 'Joint',
    labourCents: 1200,
    partsCents: 0,
    photoPaths: ['p'],
  });
});

it.each([
  ['proposed', 0, true, 5_000],
  ['accepted', 2_000, true, 3_000],
  ['refused', 0, true, 20_000],
  ['withdrawn', 0, true, 20_000],
  ['accepted', 30_000, true, 0],
  ['refused', 0, false, 0],
] as const)(
  'after a %s extra, with %d off and a visit or not (%s), leaves %d to deduct',
  (status, discount_cents, isVisit, left) => {
    const booking = { subtotal_cents: 20_000, discount_cents };
    const extras = [{ status, visit_deduction_cents: 15_000 }];
    expect(extraDeductionLeft(booking, extras, isVisit)).toBe(left);
  },
);
