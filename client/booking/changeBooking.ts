import { api } from '@/core/api/backend';
import type { Booking, BookingBundle } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';

/** Changes a booking and answers it as it is then. Whether that is what was asked for, `isDone` says. */
export async function changeBooking(
  id: string,
  send: () => Promise<Booking>,
  isDone: (booking: Booking) => boolean,
): Promise<Booking> {
  let answer: Booking;
  try {
    answer = await send();
  } catch (failure) {
    return (await readUnlessFailed(id, failure, ({ booking }) => isDone(booking))).booking;
  }
  // The server may answer with another state than the one asked for: that is no success.
  if (!isDone(answer)) throw new ApiError('INVALID_TRANSITION');
  return answer;
}

/**
 * An answer can be lost after the work was done, and a second try is then refused. So the booking
 * itself says whether a change failed.
 */
export async function readUnlessFailed(
  id: string,
  failure: unknown,
  isDone: (bundle: BookingBundle) => boolean,
): Promise<BookingBundle> {
  const found = await api.customer.getBooking(id).catch(() => null);
  if (!found || !isDone(found)) throw failure;
  return found;
}
