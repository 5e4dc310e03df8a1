/*
 * Follows what is owed on each payment, from awaiting cash through declared to settled, and
 * manages promotions and commission rates. Every method requires an administrator. Changes to a
 * payment are validated first, then written to its row, then recorded both as a payment event and
 * in the audit log. Amounts are whole cents, and rates are basis points.
 */
import type { AdminMoneyApi } from '@/core/api/contract';
import type { Payment, PaymentEvent } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import type { SettlementStatus } from '@/core/domain/types';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { shares } from '../rules/payments';
import { clone, iso } from '../store/rows';
import { upsert } from '../store/upsert';

/**
 * `demoAdminSettings` and the other parts spread into `demoAdmin` complete the contract.
 */
type MoneyApi = Omit<
  AdminMoneyApi,
  'listSettings' | 'updateSetting' | 'listAuditLogs' | 'exportRows'
>;

/**
 * 5000 basis points are 50 percent.
 */
const MAX_RATE_BPS = 5000;
const settleable: readonly SettlementStatus[] = ['awaiting_cash_declaration', 'cash_declared'];
/**
 * Zero passes, while fractions, negative numbers and NaN don't.
 */
const isCents = (amount: number): boolean => Number.isInteger(amount) && amount >= 0;

/** What professionals owe the house, and what lowers or raises it. For administrators only. */
export function demoAdminMoney({ store, adminId }: DemoFrame): MoneyApi {
  const find = (id: string): Payment =>
    store.payments.find((row) => row.id === id) ?? fail('PAYMENT_NOT_FOUND');

  // Adds a line to the payment's own history, which `getBooking` shows to administrators.
  const noteEvent = (
    payment: Payment,
    event: Pick<PaymentEvent, 'event_type' | 'old_values' | 'new_values' | 'note'>,
  ): void =>
    void store.paymentEvents.push({
      id: store.nextId(),
      payment_id: payment.id,
      ...event,
      created_at: iso(),
    });

  return {
    listPromotions: async () => {
      adminId();
      return clone(store.promotions);
    },
    savePromotion: async (record) =>
      upsert(store, adminId(), 'promotions', store.promotions, record, {
        starts_at: iso(),
        ends_at: null,
        created_at: iso(),
      }),

    listPayments: async () => {
      adminId();
      // A payment whose booking is gone is left out. flatMap builds a new array, so reversing it
      // doesn't disturb the store.
      return store.payments
        .flatMap((payment) => {
          const booking = store.booking(payment.booking_id);
          if (!booking) return [];
          const { reference, service_name, status, scheduled_start, professional_id } = booking;
          return {
            ...payment,
            booking: { reference, service_name, status, scheduled_start, professional_id },
            professional_name: store.professional(professional_id)?.display_name ?? '',
          };
        })
        .reverse();
    },

    confirmSettlement: async (id, typed, note) => {
      const actorId = adminId();
      const reference = typed.trim();
      if (reference.length < 3) fail('REFERENCE_REQUIRED');
      const payment = find(id);
      // The cash need not have been declared first, but a payment that is settled or void is
      // refused.
      if (!settleable.includes(payment.status)) fail('PAYMENT_NOT_SETTLEABLE');
      payment.status = 'settled';
      payment.settled_at = iso();
      payment.settlement_reference = reference;
      noteEvent(payment, {
        event_type: 'settled',
        old_values: null,
        new_values: { reference },
        note: note ?? null,
      });
      store.audit(actorId, 'payment_settled', 'payments', id, { reference: typed });
    },

    // Replaces the amount and commission of a payment that is neither settled nor void, and works
    // out the parts again. The commission may equal the amount but not exceed it: 1001 on 1000 is
    // refused.
    correctPayment: async (id, amount_cents, commission_cents, reason) => {
      const actorId = adminId();
      if (reason.trim().length < 5) fail('REASON_REQUIRED');
      const isAmount = isCents(amount_cents) && isCents(commission_cents);
      if (!isAmount || commission_cents > amount_cents) fail('INVALID_AMOUNT');
      const payment = find(id);
      if (payment.status === 'settled' || payment.status === 'void')
        fail('PAYMENT_NOT_CORRECTABLE');

      // Copied before the row is overwritten, or the event would show the new figures as the old
      // ones.
      const old_values = {
        amount_cents: payment.amount_cents,
        commission_cents: payment.commission_cents,
      };
      // The discount can't exceed the commission it lowers, or the commission left would be
      // negative. With a discount of 2000 and a commission of 1500 it becomes 1500, and `shares`
      // gets 0. With a discount of 500 it stays, and `shares` gets 1000.
      const promo_discount_cents = Math.min(payment.promo_discount_cents, commission_cents);
      Object.assign(payment, {
        commission_cents,
        promo_discount_cents,
        ...shares(amount_cents, commission_cents - promo_discount_cents),
      } satisfies Partial<Payment>);
      noteEvent(payment, {
        event_type: 'correction',
        old_values,
        new_values: { amount_cents, commission_cents },
        note: reason.trim(),
      });
      store.audit(actorId, 'payment_corrected', 'payments', id, { reason });
    },

    revertCashDeclaration: async (id, reason) => {
      const actorId = adminId();
      if (reason.trim().length < 5) fail('REASON_REQUIRED');
      const payment = find(id);
      // A payment without a declaration to undo gets the same error as an unknown one.
      if (payment.status !== 'cash_declared') fail('PAYMENT_NOT_FOUND');
      payment.status = 'awaiting_cash_declaration';
      // Date and author are cleared with the status, so no trace of the declaration stays on the
      // row; the event and the audit entry keep the reason.
      payment.cash_declared_at = null;
      payment.cash_declared_by = null;
      noteEvent(payment, {
        event_type: 'declaration_reverted',
        old_values: null,
        new_values: null,
        note: reason.trim(),
      });
      store.audit(actorId, 'payment_declaration_reverted', 'payments', id, { reason });
    },

    listCommissionRules: async () => {
      adminId();
      return clone(store.commissionRules);
    },

    // Adds a new rule instead of editing the old one, so earlier rates stay in the list.
    setCommissionRate: async (tier, category_id, rate_bps) => {
      const actorId = adminId();
      if (!Number.isInteger(rate_bps) || rate_bps < 0 || rate_bps > MAX_RATE_BPS) {
        fail('INVALID_RATE');
      }
      // Switched off before the new rule is added, so that one active rule is left for this tier
      // and category.
      for (const rule of store.commissionRules) {
        if (rule.tier === tier && rule.category_id === category_id) rule.is_active = false;
      }
      const id = uuid();
      // Added at the front, so the list shows the newest rule first.
      store.commissionRules.unshift({
        id,
        tier,
        category_id,
        rate_bps,
        is_active: true,
        created_at: iso(),
      });
      store.audit(actorId, 'insert_commission_rules', 'commission_rules', id, { tier, rate_bps });
    },
  };
}
