/*
 * Builds what a professional reads of a booking: internal fields are dropped, payment and loyalty
 * details are added, and the address and photos depend on whether contact is still visible.
 */
import type { Booking, ProBookingView } from '@/core/api/records';
import { blocksSlot } from '@/core/domain/bookingStatus';
import { DAY_MS, toMs } from '@/core/domain/instants';
import type { DemoStore } from './DemoStore';
import { clone, without } from './rows';

const CONTACT_STAYS_MS = 7 * DAY_MS;

/**
 * Visible while the status holds a slot, then for seven days after completion, disputed jobs
 * included. A job completed on Monday at 10:00 loses its address the next Monday at 10:00.
 */
function isContactVisible({ status, completed_at, updated_at }: Booking): boolean {
  if (blocksSlot(status)) return true;
  if (status !== 'completed' && status !== 'disputed') return false;
  return Date.now() - toMs(completed_at ?? updated_at) < CONTACT_STAYS_MS;
}

/** A booking as its professional may read it, as a copy. */
export function proView(store: DemoStore, booking: Booking): ProBookingView {
  const contact_visible = isContactVisible(booking);
  const payment = store.paymentOf(booking.id);
  const reward = store.loyaltyReady.get(booking.id) ?? null;
  // Order matters, as later keys replace those spread from the booking. The phone number is null
  // even while contact is visible; spreading false adds nothing.
  return clone({
    ...without(booking, 'customer_id', 'professional_id', 'zone_id', 'updated_at'),
    contact_visible,
    customer_phone: null,
    ...(!contact_visible && {
      address_line1: null,
      address_details: null,
      address_latitude: null,
      address_longitude: null,
      address_accuracy_m: null,
      photo_paths: [],
    }),
    payment: payment
      ? without(payment, 'booking_id', 'settlement_reference', 'cash_declared_by')
      : null,
    paid_cents: Math.max(0, booking.total_cents - (booking.loyalty_discount_cents ?? 0)),
    loyalty_reward_ready: !booking.loyalty_mode && reward !== null,
    loyalty_reward: reward,
  });
}
