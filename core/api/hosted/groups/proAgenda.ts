import type { ProAgendaApi } from '@/core/api/contract';
import { whenGiven, type HostedFrame } from '../frame';
import { readAll } from '../readRows';

export const hostedProAgenda = ({ db, rpc, tell, uid }: HostedFrame): ProAgendaApi => ({
  listBlocks: async (from, to) =>
    readAll(
      db
        .from('pro_blocks')
        .select()
        .eq('professional_id', await uid())
        .lt('starts_at', to)
        .gt('ends_at', from)
        .order('starts_at')
        .order('id'),
    ),
  addBlock: (input) =>
    rpc('pro_add_block', {
      p_start: input.start,
      p_end: input.end,
      p_kind: input.kind,
      p_label: input.label ?? '',
      p_client_id: input.clientId,
      ...whenGiven({
        p_team_member_id: input.teamMemberId,
        p_service_id: input.serviceId,
        p_price_cents: input.priceCents,
      }),
    }),
  deleteBlock: (id) => tell('pro_delete_block', { p_id: id }),
  markNoShow: (id, absent) => tell('pro_mark_no_show', { p_id: id, p_absent: absent }),

  earnings: () => rpc('pro_earnings_summary'),
  cashSummary: (from, to) => rpc('pro_cash_summary', { p_from: from, p_to: to }),
  recordSale: (input) =>
    rpc('pro_record_sale', {
      p_amount_cents: input.amountCents,
      p_method: input.method ?? 'cash',
      p_service_id: input.serviceId,
      p_label: input.label ?? '',
      p_team_member_id: input.teamMemberId,
      p_block_id: input.blockId,
      p_sold_at: input.soldAt,
      ...(input.loyalty && { p_loyalty: true }),
    }),
  voidSale: (id) => tell('pro_void_sale', { p_id: id }),
  listBlockSales: (from, to) => rpc('pro_block_sales', { p_from: from, p_to: to }),
});
