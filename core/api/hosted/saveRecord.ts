import type { SupabaseClient } from '@supabase/supabase-js';

import { run } from './run';

/** Updates the row that the record's id names; without an id, a new row. */
export function saveRecord<Row extends { id: string }>(
  db: SupabaseClient,
  table: string,
  { id, ...fields }: Partial<Row>,
): Promise<Row> {
  const rows = db.from(table);
  const row: Record<string, unknown> = fields;
  const saved = id ? rows.update(row).eq('id', id) : rows.insert(row);
  return run(saved.select().single());
}
