import type { SupabaseClient } from '@supabase/supabase-js';

import { run } from './run';

/** Whether a bucket has the file. */
export async function isStored(db: SupabaseClient, bucket: string, path: string): Promise<boolean> {
  const slash = path.lastIndexOf('/');
  const name = path.slice(slash + 1);
  const folder = path.slice(0, Math.max(0, slash));
  const found = await run<{ name: string }[]>(
    db.storage.from(bucket).list(folder, { search: name }),
  );
  return found.some((file) => file.name === name);
}
