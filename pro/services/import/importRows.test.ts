import { categories, services } from '@/core/domain/catalogRecords.fixture';
import { pastedTable } from '@/pro/kit';

import {
  editRow,
  OFFER,
  priceCentsOf,
  rowOf,
  rowsLeftAfterSave,
  rowsToSave,
  statusOf,
  type PriceImportRow,
} from './importRows';

const byId = new Map(services.map((service) => [service.id, service]));
const [leak, unblocking] = services.filter((service) => service.category_id === 'plomberie');
const price = String(leak!.min_price_cents / 100);

const aRow = (line: number, changes: Partial<PriceImportRow> = {}): PriceImportRow => ({
  line,
  name: 'Fuite',
  priceCents: null,
  durationMin: null,
  serviceId: null,
  candidates: [],
  status: 'ready',
  choice: leak!.id,
  priceDh: price,
  checked: true,
  title: 'Fuite',
  ...changes,
});

it.each([
  ['80,5', 8050],
  ['80.50', 8050],
  ['0,29', 29],
  ['0', null],
  ['', null],
  ['1,2,3', null],
])('takes "%s" for %s centimes', (priceDh, expected) => {
  expect(priceCentsOf({ priceDh })).toBe(expected);
});

it.each([
  ['ready', {}],
  ['no_match', { choice: '' }],
  ['bad_price', { priceDh: '' }],
  ['out_of_bounds', { priceDh: '1' }],
  ['ready', { choice: OFFER + leak!.id }],
  ['no_match', { choice: OFFER + leak!.id, title: ' a   b ' }],
  ['out_of_bounds', { choice: OFFER + leak!.id, priceDh: '1' }],
])('finds a line %s: %j', (expected, changes) => {
  expect(statusOf(aRow(1, changes), byId)).toBe(expected);
});

it('saves the first ticked line of each service, and every offer', () => {
  const offer = { choice: OFFER + leak!.id };
  const rows = [
    aRow(1),
    aRow(2),
    aRow(3, { choice: unblocking!.id }),
    aRow(4, offer),
    aRow(5, offer),
  ];
  const { rows: chosen, duplicates } = rowsToSave(rows, byId);
  expect(chosen.map(({ line }) => line)).toEqual([1, 3, 4, 5]);
  expect([...duplicates]).toEqual([[2, 1]]);

  const unticked = rows.map((row) =>
    row.line === 1 ? editRow(row, { checked: false }, byId) : row,
  );
  expect(rowsToSave(unticked, byId).rows.map(({ line }) => line)).toEqual([2, 3, 4, 5]);
});

it('ticks a line once it is ready, and forgets its refusal', () => {
  const refused = aRow(1, { priceDh: '1', checked: false, refused: 'Non.' });
  expect(editRow(refused, { priceDh: price }, byId)).toMatchObject({
    checked: true,
    refused: undefined,
  });
});

it('keeps all that a save did not take of 300 lines', () => {
  const hundred = Array.from({ length: 100 }, (_, index) => services[index % services.length]!);
  const text = hundred
    .flatMap(({ name, min_price_cents }) => [
      `${name} ${min_price_cents / 100} DH`,
      `${name} 1 DH`,
      'Zzzz 80,75 DH',
    ])
    .join('\n');
  const rows = pastedTable(text, services, categories).lines.map(rowOf);
  expect(rows).toHaveLength(300);
  const { rows: chosen } = rowsToSave(rows, byId);
  const [refused, ...saved] = chosen;
  const left = rowsLeftAfterSave(rows, new Set(saved), new Map([[refused!, 'Non.']]));
  expect(left).toHaveLength(300 - saved.length);
  expect(left.filter((row) => row.refused)).toHaveLength(1);
  expect(left.filter((row) => row.name === 'Zzzz').every((row) => row.priceDh === '80.75')).toBe(
    true,
  );
});
