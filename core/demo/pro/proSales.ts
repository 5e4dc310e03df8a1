import type { ProAgendaApi } from '@/core/api/contract';
import type { Sale, SaleMethod } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { DAY_MS, MINUTE_MS, toMs } from '@/core/domain/instants';
import { overlaps } from '@/core/domain/zonedTime';
import { agendaLabel, MAX_AMOUNT_CENTS } from '../rules/agendaEntries';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { clone, iso } from '../store/rows';

const METHODS: readonly SaleMethod[] = ['cash', 'card', 'transfer', 'other'];
const AHEAD_MS = 5 * MINUTE_MS;
const BACK_MS = 7 * DAY_MS;
const VOIDABLE_MS = 30 * DAY_MS;

type SalesApi = Pick<ProAgendaApi, 'recordSale' | 'voidSale' | 'listBlockSales'>;

/** Payments that a professional takes outside the app. */
export const demoProSales = ({ store, user, role }: DemoFrame): SalesApi => ({
  recordSale: async (input) => {
    const { id } = role('professional');
    const { method = 'cash', blockId, loyalty = false } = input;
    if (!METHODS.includes(method)) fail('VALIDATION');
    const now = Date.now();
    const soldAt = input.soldAt ? toMs(input.soldAt) : now;
    if (!(soldAt <= now + AHEAD_MS && soldAt >= now - BACK_MS)) fail('INVALID_SALE_DATE');

    const block = blockId
      ? (store.blocks.find(
          (row) => row.id === blockId && row.professional_id === id && row.kind === 'appointment',
        ) ?? fail('NOT_FOUND'))
      : null;
    if (block && store.sales.some((row) => row.block_id === block.id && !row.voided_at)) {
      fail('ALREADY_PAID');
    }
    const serviceId = input.serviceId ?? block?.service_id ?? null;
    const memberId = input.teamMemberId ?? block?.team_member_id ?? null;
    const label = agendaLabel(input.label) || (block?.label ?? '');

    const offer = store.proServices.find(
      (row) => row.professional_id === id && row.service_id === serviceId,
    );
    if (serviceId !== null && !offer) fail('NOT_FOUND');
    const amount =
      input.amountCents ?? block?.price_cents ?? offer?.price_cents ?? (loyalty ? 0 : NaN);
    const isAmount =
      Number.isInteger(amount) && amount >= (loyalty ? 0 : 1) && amount <= MAX_AMOUNT_CENTS;
    if (!isAmount) fail('INVALID_AMOUNT');
    const isMember = store.team.some((row) => row.id === memberId && row.professional_id === id);
    if (memberId !== null && !isMember) fail('NOT_FOUND');

    const sale: Sale = {
      id: uuid(),
      professional_id: id,
      sold_at: iso(soldAt),
      amount_cents: amount,
      method,
      service_id: serviceId,
      label,
      client_id: block ? (block.client_id ?? null) : store.clientForName(id, label),
      team_member_id: memberId,
      block_id: block?.id ?? null,
      is_walk_in: !block,
      voided_at: null,
      created_at: iso(now),
      loyalty,
    };
    store.sales.push(sale);
    return clone(sale);
  },

  voidSale: async (saleId) => {
    const { id } = user();
    const sale = store.sales.find((row) => row.id === saleId && row.professional_id === id);
    const now = Date.now();
    if (!sale || sale.voided_at || toMs(sale.sold_at) < now - VOIDABLE_MS) fail('NOT_FOUND');
    sale.voided_at = iso(now);
  },

  listBlockSales: async (from, to) => {
    const { id } = user();
    const shown = new Set(
      store.blocks
        .filter(
          (row) => row.professional_id === id && overlaps(row.starts_at, row.ends_at, from, to),
        )
        .map((row) => row.id),
    );
    return store.sales.flatMap(({ id: sale_id, block_id, amount_cents, method, voided_at }) =>
      block_id && shown.has(block_id) && !voided_at
        ? { block_id, sale_id, amount_cents, method }
        : [],
    );
  },
});
