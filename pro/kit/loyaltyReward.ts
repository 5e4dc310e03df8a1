import type { CashItem, ProBookingView } from '@/core/api/records';
import { toMs } from '@/core/domain/instants';

import type { LoyaltyTexts } from './loyaltyText';

/** A loyalty reward in money, in centimes. */
export interface LoyaltyReward {
  /** "free" gives the whole price, "discount" a part of it. */
  mode: 'free' | 'discount';
  /** The price before the reward; null where none is known. */
  initial: number | null;
  /** What the reward is worth. */
  discount: number;
  /** What the client pays. */
  paid: number;
}

type RewardedBooking = Pick<
  ProBookingView,
  'loyalty_mode' | 'loyalty_discount_cents' | 'total_cents' | 'paid_cents'
>;

/** Null without a reward. */
export function bookingLoyalty(booking: RewardedBooking): LoyaltyReward | null {
  const { loyalty_mode: mode, total_cents: initial, paid_cents } = booking;
  if (mode !== 'free' && mode !== 'discount') return null;
  const discount =
    mode === 'free'
      ? // Work that the client accepts after a free service is paid all the same.
        initial - (paid_cents ?? 0)
      : Math.min(Math.max(0, booking.loyalty_discount_cents ?? 0), initial);
  return { mode, initial, discount, paid: paid_cents ?? initial - discount };
}

/** Null for a sale without a reward. */
export function cashItemLoyalty(
  item: Pick<CashItem, 'loyalty' | 'loyalty_mode' | 'amount_cents'> & {
    initial_cents?: number | null;
  },
): LoyaltyReward | null {
  if (!item.loyalty) return null;
  const { amount_cents: paid, initial_cents: initial = null } = item;
  return {
    mode: item.loyalty_mode ?? (paid === 0 ? 'free' : 'discount'),
    initial,
    discount: initial === null ? 0 : Math.max(0, initial - paid),
    paid,
  };
}

export interface LoyaltyTotals {
  count: number;
  given_cents: number;
}

/** Of the services completed since an instant in milliseconds. */
export function loyaltyTotals(
  bookings: readonly (RewardedBooking &
    Pick<ProBookingView, 'status' | 'completed_at' | 'scheduled_start'>)[],
  since: number,
): LoyaltyTotals {
  const rewards = bookings
    .filter(
      (row) => row.status === 'completed' && toMs(row.completed_at ?? row.scheduled_start) >= since,
    )
    .flatMap((row) => bookingLoyalty(row) ?? []);
  return {
    count: rewards.length,
    given_cents: rewards.reduce((sum, { discount }) => sum + discount, 0),
  };
}

/** A typed discount in whole dirhams that leaves at least one to pay; null for anything else. */
export function discountCents(text: string, priceCents: number): number | null {
  const typed = text.trim();
  if (!/^\d{1,6}$/.test(typed)) return null;
  const cents = Number(typed) * 100;
  return cents >= 100 && cents <= priceCents - 100 ? cents : null;
}

/** "Prix initial 200 DH · Fidélité : −50 DH · Encaissé 150 DH" */
export function loyaltyLine(
  { mode, initial, discount, paid }: LoyaltyReward,
  money: (cents: number) => string,
  texts: LoyaltyTexts,
): string {
  const given =
    mode === 'free' ? texts.free : discount === 0 ? texts.reduced : `−${money(discount)}`;
  return [
    ...(initial === null ? [] : [`${texts.initial} ${money(initial)}`]),
    texts.reward(given),
    `${texts.collected} ${money(paid)}`,
  ].join(' · ');
}

/** Whether the backend knows loyalty rewards at all. */
export const loyaltyLive = (
  bookings?: readonly Pick<ProBookingView, 'paid_cents'>[],
  items?: readonly Pick<CashItem, 'loyalty'>[],
): boolean =>
  (bookings ?? []).some((row) => row.paid_cents !== undefined) ||
  (items ?? []).some((row) => row.loyalty !== undefined);
