import type { AgendaBlock, BlockSale, ProBookingView } from '@/core/api/records';
import { zonedDay, zonedHm } from '@/core/domain/brandTime';
import type { BookingStatus } from '@/core/domain/types';
import { dayLabels } from '@/market/bookings/dayLabels';
import { useTeam } from '@/pro/kit';
import { isolate } from '@/shell/theme';
import { T } from '@/shell/ui';

import { useAgendaLang, type AgendaLanguage } from '../useAgendaLang';

const joined = (parts: readonly (string | null | undefined)[]) =>
  parts
    .filter((part) => part)
    .map((part) => isolate(part ?? ''))
    .join(' · ');

export interface BookingSummaryProps {
  booking: ProBookingView;
  status: BookingStatus;
  /** Another time can be proposed. */
  isMovable: boolean;
}

export function BookingSummary({ booking, status, isMovable }: BookingSummaryProps) {
  const { tx, t, lang } = useAgendaLang();
  const { nameOf } = useTeam();
  const proposed = isMovable && booking.proposed_start ? Date.parse(booking.proposed_start) : null;
  return (
    <>
      <T>
        {joined([
          booking.customer_first_name,
          booking.location_mode === 'salon' ? tx.salon : tx.home,
          tx.kavo,
          statusText(status, tx) ?? t(`booking.status.${status}`),
          nameOf(booking.team_member_id),
        ])}
      </T>
      {proposed !== null && (
        <T>
          {tx.proposedWaiting(`${dayLabels.full(zonedDay(proposed), lang)} · ${zonedHm(proposed)}`)}
        </T>
      )}
    </>
  );
}

/** Undefined for a booking that no longer takes any time, such as a request that ran out. */
export function statusText(status: BookingStatus, tx: AgendaLanguage['tx']): string | undefined {
  const texts: Partial<Record<BookingStatus, string>> = {
    pending: tx.toConfirm,
    accepted: tx.accepted,
    in_progress: tx.inProgress,
    completed: tx.completed,
  };
  return texts[status];
}

export interface BlockSummaryProps {
  block: AgendaBlock;
  paid: BlockSale | undefined;
}

export function BlockSummary({ block, paid }: BlockSummaryProps) {
  const { tx, money } = useAgendaLang();
  const { nameOf } = useTeam();
  const planned = paid || block.price_cents == null ? null : money(block.price_cents);
  const line = joined([block.label, planned, nameOf(block.team_member_id)]);
  return (
    <>
      {line ? <T>{line}</T> : null}
      {paid && (
        <T variant="bodyStrong" color="accent">
          {`✓ ${tx.paid(money(paid.amount_cents), tx.methods[paid.method])}`}
        </T>
      )}
      {block.no_show_at && (
        <T variant="bodyStrong" color="danger">
          {tx.absent}
        </T>
      )}
    </>
  );
}
