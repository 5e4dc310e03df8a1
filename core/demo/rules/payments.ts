import type { Booking, Payment } from '@/core/api/records';
import { settlementAfter } from '@/core/domain/bookingStatus';
import { uuid } from '@/core/domain/ids';
import { commissionCents } from '@/core/domain/pricing';
import type { DemoTables } from '../store/DemoTables';
import { iso } from '../store/rows';

/** What the client pays: a loyalty reward is taken off the total. */
export const clientPays = ({
  total_cents,
  loyalty_discount_cents,
}: Pick<Booking, 'total_cents' | 'loyalty_discount_cents'>): number =>
  Math.max(0, total_cents - (loyalty_discount_cents ?? 0));

/** An amount, and how much of it goes to the platform and to the professional. */
export const shares = (amountCents: number, commissionDueCents: number) => ({
  amount_cents: amountCents,
  commission_due_cents: commissionDueCents,
  professional_payout_cents: amountCents - commissionDueCents,
});

/** Every booking gets its payment together with itself. */
export function addPayment(
  store: DemoTables,
  booking: Booking,
  price: Pick<Payment, 'commission_rate_bps' | 'commission_cents'>,
): Payment {
  const payment: Payment = {
    id: uuid(),
    booking_id: booking.id,
    method: 'cash',
    ...shares(booking.total_cents, price.commission_cents - booking.discount_cents),
    commission_rate_bps: price.commission_rate_bps,
    commission_cents: price.commission_cents,
    promo_discount_cents: booking.discount_cents,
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

/** Brings the payment in line with the booking's status. */
export function settle(store: DemoTables, booking: Booking): void {
  const payment = store.paymentOf(booking.id);
  if (!payment) return;
  const isDeclared = payment.cash_declared_at !== null;
  payment.status = settlementAfter(booking.status, payment.status, isDeclared);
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
  const due = payment.commission_cents - booking.discount_cents;
  Object.assign(payment, shares(booking.total_cents, due));
}

/** Gives a reward that the client earned; null takes it back. */
export function applyReward(
  store: DemoTables,
  booking: Booking,
  mode: Booking['loyalty_mode'],
  discountCents: number,
): void {
  booking.loyalty_mode = mode;
  booking.loyalty_discount_cents = discountCents;
  const payment = store.paymentOf(booking.id);
  if (!payment) return;
  const toPay = clientPays(booking);
  Object.assign(payment, shares(toPay, Math.min(payment.commission_due_cents, toPay)));
}

/** The professional says that the client has paid. */
export function declareCash(payment: Payment, professionalId: string, at = iso()): void {
  payment.status = 'cash_declared';
  payment.cash_declared_at = at;
  payment.cash_declared_by = professionalId;
}
