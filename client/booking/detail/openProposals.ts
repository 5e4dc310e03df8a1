import type { CustomerApi } from '@/core/api/contract';
import type { Booking } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';

import type { BookingDetail } from './BookingDetailContext';

/**
 * Answers to one booking go out in the order of their presses: to take the other time confirms the
 * booking, and no other price can be taken after that.
 */
export const inAnswerOrder = (bookingId: string) => ({ scope: { id: `answer ${bookingId}` } });

/** To what the booking proposes as the client has read it. */
export interface ProposalAnswer {
  accept: boolean;
  shown: Booking;
}

/**
 * An answer does not say what it accepts, and the professional may have proposed something else since
 * the client read it. A proposal that is gone is left to the backend: a lost answer may have arrived.
 */
export async function refuseUnread(
  customer: Pick<CustomerApi, 'getBooking'>,
  { accept, shown }: ProposalAnswer,
  what: 'proposed_start' | 'counter_subtotal_cents',
): Promise<void> {
  const latest = accept && (await customer.getBooking(shown.id))?.booking[what];
  if (latest && latest !== shown[what]) throw new ApiError('INVALID_TRANSITION');
}

type ProposedBooking = Pick<BookingDetail, 'booking' | 'status'>;

/** The other time that the professional proposes, while the client can answer. */
export const proposedStart = ({ booking, status }: ProposedBooking): string | null =>
  status === 'pending' || status === 'accepted' ? booking.proposed_start || null : null;

/** The other price, likewise. */
export const counterPriceCents = ({ booking, status }: ProposedBooking): number | null =>
  status === 'pending' ? (booking.counter_subtotal_cents ?? null) : null;
