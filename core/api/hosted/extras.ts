import type { SupabaseClient } from '@supabase/supabase-js';

import type { BookingExtra } from '@/core/api/records';
import { readByIds } from './readRows';
import { run } from './run';

/** The price supplements of some bookings, oldest first; none when they cannot be read. */
export async function readExtras(
  db: SupabaseClient,
  bookingIds: readonly string[],
): Promise<BookingExtra[]> {
  try {
    const extras = await readByIds<BookingExtra>(bookingIds, (ids) =>
      run(db.from('booking_extras').select().in('booking_id', ids).order('created_at')),
    );
    return extras.sort((a, b) => Date.parse(a.created_at) - Date.parse(b.created_at));
  } catch {
    return [];
  }
}
