import type { Booking, BookingMessage } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import type { DemoTables } from '../store/DemoTables';
import { iso } from '../store/rows';

/** Stores what one party writes to the other, a plain text unless `content` says more. */
export function addMessage(
  store: DemoTables,
  booking: Booking,
  from: 'customer' | 'professional',
  content: Pick<BookingMessage, 'body'> & Partial<BookingMessage>,
): BookingMessage {
  const message: BookingMessage = {
    id: uuid(),
    booking_id: booking.id,
    sender_id: from === 'customer' ? booking.customer_id : booking.professional_id,
    sender_role: from,
    kind: 'text',
    created_at: iso(),
    read_at: null,
    client_id: null,
    ...content,
  };
  store.messages.push(message);
  return message;
}
