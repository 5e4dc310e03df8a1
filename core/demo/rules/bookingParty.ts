import type { Booking } from '@/core/api/records';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';

export interface BookingParty {
  booking: Booking;
  userId: string;
  role: 'customer' | 'professional';
  /** The other party's account. */
  otherId: string;
}

/** Which side of a booking the account is on. */
export function bookingParty({ store, user }: DemoFrame, bookingId: string): BookingParty {
  const userId = user().id;
  const booking = store.booking(bookingId);
  if (booking?.customer_id === userId) {
    return { booking, userId, role: 'customer', otherId: booking.professional_id };
  }
  if (booking?.professional_id === userId) {
    return { booking, userId, role: 'professional', otherId: booking.customer_id };
  }
  return fail('BOOKING_NOT_FOUND');
}
