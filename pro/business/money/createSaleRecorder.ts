import type { ProAgendaApi } from '@/core/api/contract';
import type { CashItem, SaleInput } from '@/core/api/records';
import { toApiError } from '@/core/domain/errors';
import { MINUTE_MS } from '@/core/domain/instants';

interface LostAnswer {
  sale: SaleInput;
  at: number;
  /** Ids of what the day held before. */
  before: ReadonlySet<string>;
}

/** After that, the same sale is another client's. */
const RETRY_MS = 10 * MINUTE_MS;

/**
 * Records sales, and none of them twice: where the answer was lost, the day tells whether the sale
 * was stored, before and after another try.
 */
export function createSaleRecorder(pro: Pick<ProAgendaApi, 'recordSale' | 'cashSummary'>) {
  let lost: LostAnswer | null = null;
  /** Earlier clients' sales: the day on screen may not have them yet. */
  const recorded = new Set<string>();

  const isStored = async ({ sale, before }: LostAnswer, day: string) => {
    const { items } = await pro.cashSummary(day, day);
    const found = items.find((item) => !before.has(item.id) && isOf(item, sale));
    if (found) recorded.add(found.id);
    return found !== undefined;
  };

  return async (sale: SaleInput, day: string, shown: readonly CashItem[]): Promise<void> => {
    const isRetry =
      lost !== null &&
      Date.now() - lost.at < RETRY_MS &&
      JSON.stringify(lost.sale) === JSON.stringify(sale);
    const attempt: LostAnswer =
      isRetry && lost
        ? lost
        : { sale, at: Date.now(), before: new Set([...recorded, ...shown.map(({ id }) => id)]) };

    if (!isRetry || !(await isStored(attempt, day))) {
      try {
        recorded.add((await pro.recordSale(sale)).id);
      } catch (failure) {
        const isLost = toApiError(failure).code === 'NETWORK';
        lost = isLost ? attempt : null;
        if (!isLost || !(await isStored(attempt, day).catch(() => false))) throw failure;
      }
    }
    lost = null;
  };
}

const isOf = (item: CashItem, sale: SaleInput): boolean =>
  item.source === 'sale' &&
  !item.voided &&
  item.service_id === (sale.serviceId ?? null) &&
  item.method === sale.method &&
  item.label === sale.label &&
  item.team_member_id === (sale.teamMemberId ?? null) &&
  (sale.amountCents == null || item.amount_cents === sale.amountCents);
