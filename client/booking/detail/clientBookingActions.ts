import type { BookingStatus } from '@/core/domain/types';

const rebookStatuses: readonly string[] = [
  'completed',
  'cancelled',
  'rejected',
  'expired',
] satisfies BookingStatus[];

export const canRebookStatus = (status: string): boolean => rebookStatuses.includes(status);

export interface ClientBookingActions {
  /** The one button that stands out. */
  primary: 'review' | 'rebook' | null;
  /** Booking again is then among the further actions. */
  secondaryRebook: boolean;
}

export function clientBookingActions(status: string, canReview: boolean): ClientBookingActions {
  const canRebook = canRebookStatus(status);
  if (canReview) return { primary: 'review', secondaryRebook: canRebook };
  return { primary: canRebook ? 'rebook' : null, secondaryRebook: false };
}
