import type { CashSummary, ProBookingView, TeamMember } from '@/core/api/records';
import { DAY_MS } from '@/core/domain/instants';
import { hasReceipt, isPaid } from '@/core/domain/statistics';

export interface DeclaredSplit {
  declaredCents: number;
  declaredCount: number;
  pendingCents: number;
  pendingCount: number;
}

/** `awaiting` holds the ids of the bookings whose cash is still to be declared. */
export function splitDeclared(summary: CashSummary, awaiting: ReadonlySet<string>): DeclaredSplit {
  const pending = summary.items.filter(
    ({ source, voided, id }) => source === 'kavo' && !voided && awaiting.has(id),
  );
  const pendingCents =
    summary.to_declare_cents ?? pending.reduce((sum, item) => sum + item.amount_cents, 0);
  const pendingCount = summary.to_declare_count ?? pending.length;
  return {
    declaredCents: Math.max(0, summary.total_cents - pendingCents),
    declaredCount: Math.max(0, summary.count - pendingCount),
    pendingCents,
    pendingCount,
  };
}

export interface EarningsLists {
  /** Those with a receipt. */
  done: ProBookingView[];
  /** One of them dates from the time when a commission was taken. */
  legacy: boolean;
  /** Ids of the bookings whose cash is still to be declared. */
  awaiting: Set<string>;
}

export function earningsLists(bookings: readonly ProBookingView[]): EarningsLists {
  const done = bookings.filter(hasReceipt);
  const toDeclare = bookings.filter(
    ({ payment }) => payment?.status === 'awaiting_cash_declaration',
  );
  return {
    done,
    legacy: done.some(({ payment }) => payment !== null && payment.commission_cents > 0),
    awaiting: new Set(toDeclare.map(({ id }) => id)),
  };
}

export interface MemberRevenue {
  name: string;
  count: number;
  /** In centimes. */
  amount: number;
}

/** Of the last 30 days, highest first, without those who earned nothing. */
export function revenueByMember(
  bookings: readonly ProBookingView[],
  members: readonly TeamMember[],
  now: Date,
): MemberRevenue[] {
  const since = now.getTime() - 30 * DAY_MS;
  const recent = bookings.filter(
    (booking) =>
      isPaid(booking) && Date.parse(booking.completed_at ?? booking.scheduled_start) >= since,
  );
  return members
    .map(({ id, name }) => {
      const own = recent.filter((booking) => booking.team_member_id === id);
      const amount = own.reduce((sum, { payment }) => sum + (payment?.amount_cents ?? 0), 0);
      return { name, count: own.length, amount };
    })
    .filter(({ count }) => count > 0)
    .sort((a, b) => b.amount - a.amount);
}
