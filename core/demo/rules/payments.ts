import type { Booking, Payment } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { commissionCents } from '@/core/domain/pricing';
import type { DemoTables } from '../store/DemoTables';
import { iso } from '../store/rows';

/** Every booking gets its payment together with itself. */
export function addPayment(
  store: DemoTables,
  booking: Booking,
  price: Pick<Payment, 'commission_rate_bps' | 'commission_cents'>,
): Payment {
  const due = price.commission_cents - booking.discount_cents;
  const payment: Payment = {
    id: uuid(),
    booking_id: booking.id,
    method: 'cash',
    amount_cents: booking.total_cents,
    commission_rate_bps: price.commission_rate_bps,
    commission_cents: price.commission_cents,
    promo_discount_cents: booking.discount_cents,
    commission_due_cents: due,
    professional_payout_cents: booking.total_cents - due,
    status: 'not_due',
    cash_declared_at: null,
    cash_declared_by: null,
    settled_at: null,
    settlement_reference: null,
    created_at: iso(),
  };
  store.payments.push(payment);
  return payment;
}

/** Gives a booking another subtotal: the client's price offer, or a counter-offer accepted. */
export function reprice(store: DemoTables, booking: Booking, subtotalCents: number): void {
  booking.total_cents = subtotalCents + booking.travel_fee_cents - booking.discount_cents;
  booking.unit_price_cents = Math.max(1, Math.floor(subtotalCents / Math.max(1, booking.quantity)));
  booking.subtotal_cents = subtotalCents;
  booking.counter_subtotal_cents = null;
  booking.counter_at = null;
  booking.updated_at = iso();

  const payment = store.paymentOf(booking.id);
  if (!payment) return;
  payment.commission_cents = commissionCents(subtotalCents, payment.commission_rate_bps);
  payment.amount_cents = booking.total_cents;
  payment.commission_due_cents = payment.commission_cents - booking.discount_cents;
  payment.professional_payout_cents = booking.total_cents - payment.commission_due_cents;
}
