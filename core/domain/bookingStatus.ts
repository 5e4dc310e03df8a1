import { toMs } from '@/core/domain/instants';
import type { BookingStatus, Instant, SettlementStatus, Tone } from '@/core/domain/types';

export const BOOKING_STATUSES: readonly BookingStatus[] = [
  'pending',
  'accepted',
  'rejected',
  'expired',
  'in_progress',
  'completed',
  'cancelled',
  'disputed',
  'unconfirmed',
];

const transitions: Readonly<Record<BookingStatus, readonly BookingStatus[]>> = {
  pending: ['accepted', 'rejected', 'expired', 'cancelled'],
  accepted: ['in_progress', 'cancelled', 'disputed', 'unconfirmed'],
  in_progress: ['completed', 'cancelled', 'disputed', 'unconfirmed'],
  completed: ['disputed'],
  disputed: ['completed', 'cancelled'],
  unconfirmed: ['completed', 'disputed'],
  // A refused or unanswered request may be handed to another professional.
  rejected: ['pending'],
  expired: ['pending'],
  cancelled: [],
};

export const transitionAllowed = (from: BookingStatus, to: BookingStatus): boolean =>
  transitions[from].includes(to);

export const nextStatuses = (status: BookingStatus): BookingStatus[] => [...transitions[status]];

export const isTerminal = (status: BookingStatus): boolean => transitions[status].length === 0;

/** Whether a booking in this status occupies the professional's time. */
export const blocksSlot = (status: BookingStatus): boolean =>
  status === 'accepted' || status === 'in_progress';

export const isActive = (status: BookingStatus): boolean =>
  status === 'pending' || blocksSlot(status);

/** A request past its expiry stays stored as pending until the backend's next pass. */
export function effectiveStatus(
  booking: { status: BookingStatus; expires_at?: Instant | null },
  now: Instant = Date.now(),
): BookingStatus {
  const expired = booking.status === 'pending' && toMs(booking.expires_at) <= toMs(now);
  return expired ? 'expired' : booking.status;
}

export type UrgentRequestStatus = 'open' | 'taken' | 'cancelled';

export function urgentStatus<Status extends string = UrgentRequestStatus>(
  request: { status: Status; expires_at?: Instant | null },
  now: Instant = Date.now(),
): Status | 'expired' {
  const expired = request.status === 'open' && toMs(request.expires_at) <= toMs(now);
  return expired ? 'expired' : request.status;
}

export const bookingStatusTone: Readonly<Record<BookingStatus, Tone>> = {
  pending: 'warning',
  accepted: 'success',
  in_progress: 'info',
  completed: 'success',
  rejected: 'danger',
  expired: 'neutral',
  cancelled: 'neutral',
  disputed: 'danger',
  unconfirmed: 'neutral',
};

export const settlementTone: Readonly<Record<SettlementStatus, Tone>> = {
  not_due: 'neutral',
  awaiting_cash_declaration: 'warning',
  cash_declared: 'info',
  settled: 'success',
  on_hold: 'danger',
  void: 'neutral',
};

/** The settlement state of a booking's payment once the booking has changed to a new status. */
export function settlementAfter(
  newStatus: BookingStatus,
  currentSettlement: SettlementStatus | null | undefined,
  cashDeclared: boolean,
): SettlementStatus {
  switch (newStatus) {
    case 'completed':
      if (currentSettlement === 'settled') return 'settled';
      return cashDeclared ? 'cash_declared' : 'awaiting_cash_declaration';
    case 'disputed':
      return 'on_hold';
    case 'cancelled':
    case 'rejected':
    case 'expired':
      return 'void';
    case 'pending':
    case 'accepted':
    case 'in_progress':
    case 'unconfirmed':
      return 'not_due';
  }
}

const customerActions: Partial<Record<string, readonly string[]>> = {
  pending: ['cancel'],
  accepted: ['cancel', 'dispute'],
  in_progress: ['dispute'],
  completed: ['review', 'dispute'],
};

const professionalActions: Partial<Record<string, readonly string[]>> = {
  pending: ['accept', 'reject'],
  accepted: ['start', 'cancel', 'dispute'],
  in_progress: ['complete', 'dispute'],
  completed: ['declare_cash', 'dispute'],
};

/** What a party may be offered; any other role gets the allowed changes of status. */
export function actionsFor(role: string, status: BookingStatus): string[] {
  if (role === 'customer') return [...(customerActions[status] ?? [])];
  if (role === 'professional') return [...(professionalActions[status] ?? [])];
  return nextStatuses(status);
}

export interface PaymentPresentation {
  label: 'booking.initialTotal' | 'booking.totalDone' | 'booking.total';
  notice:
    | 'booking.nothingToPay'
    | 'booking.paymentReview'
    | 'booking.cashNoticeDone'
    | 'booking.cashNotice';
}

/** The dictionary keys of a booking's amount line and payment notice. */
export function bookingPaymentPresentation(
  booking: { started_at?: string | null; completed_at?: string | null },
  status: BookingStatus,
): PaymentPresentation {
  const begun = Boolean(booking.started_at || booking.completed_at);
  if (status === 'rejected' || status === 'expired' || (status === 'cancelled' && !begun)) {
    return { label: 'booking.initialTotal', notice: 'booking.nothingToPay' };
  }
  if (status === 'cancelled' || status === 'disputed') {
    return { label: 'booking.initialTotal', notice: 'booking.paymentReview' };
  }
  if (status === 'completed') {
    return { label: 'booking.totalDone', notice: 'booking.cashNoticeDone' };
  }
  return { label: 'booking.total', notice: 'booking.cashNotice' };
}
