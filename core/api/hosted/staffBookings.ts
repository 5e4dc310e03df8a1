import type { HostedFrame } from './frame';
import type { RowsQuery } from './paged';

/** The bookings as a member of the staff may read them. */
interface StaffBookings {
  admin: boolean;
  query: () => RowsQuery;
}

export async function bookingsForStaff(
  { db, rpc }: HostedFrame,
  count?: 'exact',
): Promise<StaffBookings> {
  const admin = (await rpc('is_admin').catch(() => false)) === true;
  return {
    admin,
    query: () =>
      admin
        ? db.from('bookings').select('*', { count })
        : // Its answer is filtered like a table, though the library gives it a type of its own.
          (db.rpc('staff_bookings', {}, { count }) as unknown as RowsQuery),
  };
}
