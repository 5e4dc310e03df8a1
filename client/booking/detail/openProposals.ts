import type { BookingDetail } from './BookingDetailContext';

type ProposedBooking = Pick<BookingDetail, 'booking' | 'status'>;

/** The other time that the professional proposes, while the client can answer. */
export const proposedStart = ({ booking, status }: ProposedBooking): string | null =>
  status === 'pending' || status === 'accepted' ? booking.proposed_start || null : null;

/** The other price, likewise. */
export const counterPriceCents = ({ booking, status }: ProposedBooking): number | null =>
  status === 'pending' ? (booking.counter_subtotal_cents ?? null) : null;
