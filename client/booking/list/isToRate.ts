import type { BookingCardRow } from '@/core/api/records';
import { canReview, type BookingRules } from '@/core/domain/bookingRules';

/** A server too old to say when a booking was completed never gets the reminder to rate it. */
export type BookingListRow = BookingCardRow & { completed_at?: string | null };

/** Only rows that say that there is no review yet can ask for one. */
export const isToRate = (
  { completed_at = null, ...booking }: BookingListRow,
  rules: BookingRules,
): boolean => booking.has_review === false && canReview({ ...booking, completed_at }, false, rules);
