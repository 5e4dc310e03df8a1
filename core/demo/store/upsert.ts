import { uuid } from '@/core/domain/ids';
import type { DemoTables } from './DemoTables';
import { clone } from './rows';

/**
 * Saves a record of the back office: over the row with its id, otherwise as a new row, which starts
 * from `defaults`.
 */
export function upsert<Row extends { id: string }>(
  store: DemoTables,
  actorId: string,
  table: 'categories' | 'services' | 'zones' | 'promotions',
  rows: Row[],
  record: Partial<Row>,
  defaults: Partial<Row>,
): Row {
  const fields = Object.fromEntries(
    Object.entries(clone(record)).filter(([, value]) => value !== undefined),
  ) as Partial<Row>;

  let row = rows.find(({ id }) => id === record.id);
  const isNew = !row;
  if (row) Object.assign(row, fields);
  else {
    row = { ...defaults, ...fields, id: uuid() } as Row;
    rows.push(row);
  }
  store.audit(actorId, `${isNew ? 'insert' : 'update'}_${table}`, table, row.id);
  return clone(row);
}
