import type { BookingDetail } from './BookingDetailContext';

/**
 * Answers to one booking go out in the order of their presses: to take the other time confirms the
 * booking, and no other price can be taken after that.
 */
export const inAnswerOrder = (bookingId: string) => ({ scope: { id: `answer ${bookingId}` } });

type ProposedBooking = Pick<BookingDetail, 'booking' | 'status'>;

/** The other time that the professional proposes, while the client can answer. */
export const proposedStart = ({ booking, status }: ProposedBooking): string | null =>
  status === 'pending' || status === 'accepted' ? booking.proposed_start || null : null;

/** The other price, likewise. */
export const counterPriceCents = ({ booking, status }: ProposedBooking): number | null =>
  status === 'pending' ? (booking.counter_subtotal_cents ?? null) : null;
