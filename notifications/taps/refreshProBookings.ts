import type { QueryClient } from '@tanstack/react-query';

/** The booking that a push is about; null when it names none. */
export function bookingIdOfPush(data: Readonly<Record<string, unknown>>): string | null {
  const id = data.booking_id;
  return typeof id === 'string' && /^[0-9a-f-]{36}$/i.test(id) ? id : null;
}

/** Reads the professional's bookings again, and what belongs to one of them, or to all. */
export function refreshProBookings(queryClient: QueryClient, bookingId?: string): void {
  const ofBooking = bookingId === undefined ? [] : [bookingId];
  for (const queryKey of [
    ['pro', 'bookings'],
    ['pro', 'closure', ...ofBooking],
    ['pro', 'extras', ...ofBooking],
  ]) {
    queryClient.invalidateQueries({ queryKey }).catch(() => {});
  }
}
