import type { SupabaseClient } from '@supabase/supabase-js';

import { isLost } from '@/core/domain/errors';

interface RecordedFile<Row> {
  path: string;
  store: () => Promise<unknown>;
  /** Notes the stored file where people find it. */
  record: () => Promise<Row>;
  isRecorded: () => Promise<boolean>;
}

/**
 * Stores files together with their records. One without a record is taken back, since nobody would
 * ever find it to delete it: after a refusal at once, after a lost answer with the next file.
 */
export function recordedFiles(db: SupabaseClient, bucket: string) {
  const inDoubt = new Map<string, RecordedFile<unknown>['isRecorded']>();
  // Storage answers its failures, it does not throw.
  const takeBack = (path: string) => db.storage.from(bucket).remove([path]);

  return async <Row>({ path, store, record, isRecorded }: RecordedFile<Row>): Promise<Row> => {
    for (const [former, isKept] of inDoubt) {
      const mayStay = await isKept().catch((failure: unknown) => {
        if (isLost(failure)) throw failure;
        // What it belonged to is gone, or another person's: that holds up no further file.
        return true;
      });
      if (!mayStay) await takeBack(former);
      inDoubt.delete(former);
    }
    let isThere = false;
    try {
      await store();
      isThere = true;
      return await record();
    } catch (failure) {
      if (isLost(failure)) inDoubt.set(path, isRecorded);
      else if (isThere) await takeBack(path);
      throw failure;
    }
  };
}
