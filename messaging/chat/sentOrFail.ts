import { api } from '@/core/api/backend';
import type { BookingMessage } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';

import { THREAD_PAGE } from './thread';

/**
 * Sends something once. When no answer comes it may have arrived all the same: told that it had
 * failed, people would send it again.
 */
export async function sentOrFail(
  bookingId: string,
  send: (clientId: string) => Promise<BookingMessage>,
): Promise<BookingMessage> {
  const clientId = uuid();
  try {
    return await send(clientId);
  } catch (failure) {
    const newest = await api.messages.list(bookingId, { limit: THREAD_PAGE }).catch(() => []);
    const stored = newest.find((message) => message.client_id === clientId);
    if (stored) return stored;
    throw failure;
  }
}
