import type { AdminMoneyApi } from '@/core/api/contract';
import { EXPORT_COLUMNS } from '@/core/api/exportColumns';
import type { AdminPaymentRow, ExportRow, Professional, Promotion } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import type { HostedFrame } from '../frame';
import { readAll, readByIds } from '../readRows';
import { run } from '../run';
import { saveRecord } from '../saveRecord';

const MAX_PAYMENTS = 500;
const MAX_EXPORTED_ROWS = 5000;

export function hostedAdminMoney({ db, rpc, tell }: HostedFrame): AdminMoneyApi {
  const newestFirst = { ascending: false };

  return {
    listPromotions: () =>
      readAll(db.from('promotions').select().order('created_at', newestFirst).order('id')),
    savePromotion: (record) => saveRecord<Promotion>(db, 'promotions', record),

    listPayments: async () => {
      const payments = await run<AdminPaymentRow[]>(
        db
          .from('payments')
          .select(
            '*,booking:bookings(reference,service_name,status,scheduled_start,professional_id)',
          )
          .order('created_at', newestFirst)
          .limit(MAX_PAYMENTS),
      );
      const professionals = await readByIds<Professional>(
        payments.map(({ booking }) => booking.professional_id),
        (ids) => run(db.from('professionals').select('id,display_name').in('id', ids)),
      );
      const names = new Map(professionals.map((row) => [row.id, row.display_name]));
      return payments.map((payment) => ({
        ...payment,
        professional_name: names.get(payment.booking.professional_id) ?? '',
      }));
    },
    confirmSettlement: (id, reference, note) =>
      tell('admin_confirm_settlement', {
        p_payment_id: id,
        p_reference: reference,
        p_note: note,
      }),
    correctPayment: (id, amountCents, commissionCents, reason) =>
      tell('admin_correct_payment', {
        p_payment_id: id,
        p_amount_cents: amountCents,
        p_commission_cents: commissionCents,
        p_reason: reason,
      }),
    revertCashDeclaration: (id, reason) =>
      tell('admin_revert_cash_declaration', { p_payment_id: id, p_reason: reason }),

    listCommissionRules: () =>
      run(
        db
          .from('commission_rules')
          .select()
          .order('is_active', newestFirst)
          .order('created_at', newestFirst),
      ),
    setCommissionRate: (tier, categoryId, rateBps) =>
      tell('admin_set_commission_rate', {
        p_tier: tier,
        p_category_id: categoryId,
        p_rate_bps: rateBps,
      }),
    listSettings: () => run(db.from('app_settings').select().order('key')),
    updateSetting: (key, value) => tell('admin_update_setting', { p_key: key, p_value: value }),

    listAuditLogs: (limit = 200, action) => {
      const logs = db.from('admin_audit_logs').select();
      const chosen = action ? logs.eq('action', action) : logs;
      return run(chosen.order('created_at', newestFirst).limit(limit));
    },
    exportRows: async (entity) => {
      if (!Object.hasOwn(EXPORT_COLUMNS, entity)) throw new ApiError('VALIDATION');
      const columns = EXPORT_COLUMNS[entity].join(',');
      const table = db.from(entity === 'customers' ? 'profiles' : entity).select(columns);
      const chosen = entity === 'customers' ? table.eq('role', 'customer') : table;
      const rows = await readAll<ExportRow>(chosen.order('id'), MAX_EXPORTED_ROWS);
      // Before the rows are handed out: an export leaves a trace.
      await rpc('admin_log_export', { p_entity: entity, p_row_count: rows.length });
      return rows;
    },
  };
}
