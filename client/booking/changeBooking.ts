import { api } from '@/core/api/backend';
import { doneOrFail } from '@/core/api/doneOrFail';
import type { Booking } from '@/core/api/records';

/** Changes a booking and answers it as it is then. Whether that is what was asked for, `isDone` says. */
export const changeBooking = (
  id: string,
  send: () => Promise<Booking>,
  isDone: (booking: Booking) => boolean,
): Promise<Booking> =>
  doneOrFail({ send, isDone, read: async () => (await api.customer.getBooking(id))?.booking });
