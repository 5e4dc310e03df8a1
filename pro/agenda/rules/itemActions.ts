import type { AgendaBlock, BlockSale, ProBookingView } from '@/core/api/records';
import { effectiveStatus } from '@/core/domain/bookingStatus';
import type { BookingStatus, Instant } from '@/core/domain/types';

import { ACTIVE } from './agendaItems';

/** What was read of the sales that pay appointments; `ok` false when that failed. */
interface BlockSales {
  ok: boolean;
  list: readonly BlockSale[];
}

export interface BlockActions {
  paid: BlockSale | undefined;
  payable: boolean;
  /** Also takes the mark back. */
  canNoShow: boolean;
}

/** `sales` is missing until they have been read. */
export function blockActions(
  block: AgendaBlock,
  start: number,
  now: number,
  sales: BlockSales | undefined,
): BlockActions {
  const isAppointment = block.kind === 'appointment';
  const paid = isAppointment ? sales?.list.find((sale) => sale.block_id === block.id) : undefined;
  const canNoShow = isAppointment && !paid && start <= now;
  return { paid, payable: canNoShow && sales?.ok === true && !block.no_show_at, canNoShow };
}

export interface BookingActions {
  status: BookingStatus;
  assign: boolean;
  propose: boolean;
}

export function bookingActions(booking: ProBookingView, now: Instant = Date.now()): BookingActions {
  const status = effectiveStatus(booking, now);
  return {
    status,
    assign: ACTIVE.includes(status),
    propose: status === 'pending' || status === 'accepted',
  };
}
