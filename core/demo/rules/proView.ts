/*
 * Turns a booking row into what its professional sees, with the address and the photos hidden once
 * the contact is no longer needed. The payment and the loyalty reward are looked up by booking id
 * and joined to it. The satisfies check makes the compiler ask for each key of the view, so a
 * field added to that type has to be written here too.
 */
import type { Booking, Payment, ProBookingView } from '@/core/api/records';
import { blocksSlot } from '@/core/domain/bookingStatus';
import { DAY_MS, toMs } from '@/core/domain/instants';
import type { DemoTables } from '../store/DemoTables';
import { clientPays } from './payments';

/**
 * How long the address stays readable after the work is done: seven times 24 hours.
 */
const CONTACT_STAYS_MS = 7 * DAY_MS;

/**
 * Decides in three steps: a status that holds a slot shows the contact without a time limit, a
 * completed or disputed booking shows it for a while, and the remaining statuses hide it at once.
 */
function isContactVisible({ status, completed_at, updated_at }: Booking): boolean {
  if (blocksSlot(status)) return true;
  if (status !== 'completed' && status !== 'disputed') return false;
  // Completed on 1 June at 10:00 UTC, a booking shows its address until just before 8 June at
  // 10:00 UTC. Without a completion time the last update counts, so a later update starts the
  // seven days again.
  return Date.now() - toMs(completed_at ?? updated_at) < CONTACT_STAYS_MS;
}

/**
 * A booking as its professional may read it, as a copy. Field by field: a professional's list holds
 * thousands, and copying all but a few fields takes a hundred times longer.
 */
export function proView(store: DemoTables, booking: Booking): ProBookingView {
  // Decided once, so that the flag, the address fields and the photos agree within one view. The
  // phone stays null even when the contact is visible.
  const contact_visible = isContactVisible(booking);
  const payment = store.paymentOf(booking.id);
  // A waiting reward is passed on even if the booking already has a loyalty mode, but the ready
  // flag is then false.
  const reward = store.loyaltyReady.get(booking.id) ?? null;
  return {
    id: booking.id,
    reference: booking.reference,
    client_request_id: booking.client_request_id,
    service_id: booking.service_id,
    service_name: booking.service_name,
    category_name: booking.category_name,
    tier: booking.tier,
    pricing_type: booking.pricing_type,
    unit_label: booking.unit_label,
    zone_name: booking.zone_name,
    customer_first_name: booking.customer_first_name,
    unit_price_cents: booking.unit_price_cents,
    quantity: booking.quantity,
    subtotal_cents: booking.subtotal_cents,
    travel_fee_cents: booking.travel_fee_cents,
    discount_cents: booking.discount_cents,
    total_cents: booking.total_cents,
    scheduled_start: booking.scheduled_start,
    scheduled_end: booking.scheduled_end,
    duration_minutes: booking.duration_minutes,
    customer_notes: booking.customer_notes,
    status: booking.status,
    expires_at: booking.expires_at,
    accepted_at: booking.accepted_at,
    started_at: booking.started_at,
    completed_at: booking.completed_at,
    cancelled_at: booking.cancelled_at,
    status_reason: booking.status_reason,
    created_at: booking.created_at,
    location_mode: booking.location_mode,
    address_id: booking.address_id,
    listed_subtotal_cents: booking.listed_subtotal_cents,
    counter_subtotal_cents: booking.counter_subtotal_cents,
    counter_at: booking.counter_at,
    team_member_id: booking.team_member_id,
    customer_reconfirmed_at: booking.customer_reconfirmed_at,
    reconfirm_requested_at: booking.reconfirm_requested_at,
    proposed_start: booking.proposed_start,
    proposed_at: booking.proposed_at,
    requested_start: booking.requested_start,
    requested_at: booking.requested_at,
    customer_reschedule_count: booking.customer_reschedule_count,
    series_id: booking.series_id,
    series_index: booking.series_index,
    loyalty_mode: booking.loyalty_mode,
    loyalty_discount_cents: booking.loyalty_discount_cents,
    extras_cents: booking.extras_cents,
    cancelled_by: booking.cancelled_by,
    contact_visible,
    customer_phone: null,
    address_line1: contact_visible ? booking.address_line1 : null,
    address_details: contact_visible ? booking.address_details : null,
    address_latitude: contact_visible ? booking.address_latitude : null,
    address_longitude: contact_visible ? booking.address_longitude : null,
    address_accuracy_m: contact_visible ? booking.address_accuracy_m : null,
    photo_paths: contact_visible ? [...booking.photo_paths] : [],
    payment: payment ? paymentView(payment) : null,
    paid_cents: clientPays(booking),
    loyalty_reward_ready: !booking.loyalty_mode && reward !== null,
    loyalty_reward: reward,
  } satisfies Record<keyof ProBookingView, unknown>;
}

/**
 * Lists its fields by hand as well, so the booking id, the settlement reference and who declared
 * the cash stay out of the view.
 */
const paymentView = (payment: Payment): NonNullable<ProBookingView['payment']> => ({
  id: payment.id,
  method: payment.method,
  amount_cents: payment.amount_cents,
  commission_rate_bps: payment.commission_rate_bps,
  commission_cents: payment.commission_cents,
  promo_discount_cents: payment.promo_discount_cents,
  commission_due_cents: payment.commission_due_cents,
  professional_payout_cents: payment.professional_payout_cents,
  status: payment.status,
  cash_declared_at: payment.cash_declared_at,
  settled_at: payment.settled_at,
  created_at: payment.created_at,
});
