import type { Booking } from '@/core/api/records';

type PricedBooking = Pick<Booking, 'total_cents' | 'loyalty_mode' | 'loyalty_discount_cents'>;

/** What the professional gives of the total for the client's loyalty. */
export function loyaltyReward(booking: PricedBooking): number {
  const { total_cents: total, loyalty_mode: mode, loyalty_discount_cents } = booking;
  if (!mode) return 0;
  const reward = loyalty_discount_cents ?? (mode === 'free' ? total : 0);
  return Math.min(Math.max(0, reward), total);
}

/** The cash that the professional will ask for: the total holds the reward still. */
export const amountToPay = (booking: PricedBooking): number =>
  booking.total_cents - loyaltyReward(booking);
