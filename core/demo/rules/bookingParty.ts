/*
 * Works out an account's side of a booking and who stands opposite, for code that serves both
 * parties alike.
 */
import type { Booking } from '@/core/api/records';
import type { DemoTables } from '../store/DemoTables';
import { fail } from '../store/fail';

export interface BookingParty {
  booking: Booking;
  userId: string;
  role: 'customer' | 'professional';
  /** The other party's account. */
  otherId: string;
}

/** Which side of a booking an account is on. */
export function bookingParty(store: DemoTables, userId: string, bookingId: string): BookingParty {
  const booking = store.booking(bookingId);
  if (booking?.customer_id === userId) {
    return { booking, userId, role: 'customer', otherId: booking.professional_id };
  }
  if (booking?.professional_id === userId) {
    return { booking, userId, role: 'professional', otherId: booking.customer_id };
  }
  // A missing booking and one between other people get the same answer, so the caller cannot tell
  // them apart.
  return fail('BOOKING_NOT_FOUND');
}
