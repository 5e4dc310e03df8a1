/*
 * Cuts one page out of a customer's bookings and adds what a card needs: the professional's name,
 * whether there is a review, and the unread count.
 */
import type { BookingCardPage, BookingPageRequest } from '@/core/api/records';
import { effectiveStatus, isActive } from '@/core/domain/bookingStatus';
import { byStart } from '../store/byStart';
import type { DemoTables } from '../store/DemoTables';
import { clone } from '../store/rows';

/** A page of a client's bookings: those to come, earliest first, or those past, latest first. */
export function bookingPage(
  store: DemoTables,
  customerId: string,
  { active, offset, limit }: BookingPageRequest,
): BookingCardPage {
  const now = Date.now();
  // All rows are judged at the same instant. Past bookings use the same comparison with its
  // arguments swapped.
  const found = store
    .bookingsOfCustomer(customerId)
    .filter((booking) => isActive(effectiveStatus(booking, now)) === active)
    .sort(active ? byStart : (a, b) => byStart(b, a));
  // With a limit of 20 from offset 20, 41 matches give more as true and 40 give false.
  return {
    rows: found.slice(offset, offset + limit).map((booking) => ({
      ...clone(booking),
      professional_name: store.professional(booking.professional_id)?.display_name ?? null,
      has_review: store.reviewOf(booking.id) !== undefined,
      unread: store.unreadCount(booking.id, customerId),
    })),
    more: found.length > offset + limit,
  };
}
