import type { BookingStatus } from '@/core/domain/types';

/** What the platform's figures read of a booking. */
export interface MetricsBooking {
  customer_id: string;
  professional_id: string;
  status: BookingStatus;
  created_at: string;
  accepted_at: string | null;
  cancelled_by?: string | null;
  cancelled_at: string | null;
  expires_at: string | null;
  updated_at: string;
  scheduled_start: string;
  scheduled_end: string;
  completed_at: string | null;
  total_cents: number;
  customer_first_name: string;
  category_name: string;
}

/** Leaves out the bookings of staff and test accounts, on either side. */
export const withoutExcluded = (
  bookings: readonly MetricsBooking[],
  excluded: ReadonlySet<string>,
): MetricsBooking[] =>
  bookings.filter(
    (booking) => !excluded.has(booking.customer_id) && !excluded.has(booking.professional_id),
  );

/** The customers of the bookings given, and those with at least two of them. */
export function customersOf(bookings: readonly MetricsBooking[]): {
  all: number;
  returning: number;
} {
  const counts = new Map<string, number>();
  for (const { customer_id } of bookings) {
    counts.set(customer_id, (counts.get(customer_id) ?? 0) + 1);
  }
  return { all: counts.size, returning: [...counts.values()].filter((n) => n >= 2).length };
}
