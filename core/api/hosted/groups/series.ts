import type { CustomerSeriesApi, ProSeriesApi } from '@/core/api/contract';
import type { BookingSeries } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import type { HostedFrame } from '../frame';

/** Both sides of a series share its procedures. */
export function hostedSeries({ rpc }: HostedFrame): {
  customer: CustomerSeriesApi;
  pro: ProSeriesApi;
} {
  const listMySeries = async () => (await rpc<BookingSeries[] | null>('my_booking_series')) ?? [];

  /** The series that a procedure changed, as the list shows it. */
  async function change(name: string, parameters: Record<string, unknown>): Promise<BookingSeries> {
    const { id } = await rpc<{ id: string }>(name, parameters);
    const series = (await listMySeries()).find((row) => row.id === id);
    if (!series) throw new ApiError('BOOKING_NOT_FOUND');
    return series;
  }

  const stopSeries = (id: string) => change('stop_booking_series', { p_series_id: id });

  return {
    customer: {
      requestSeries: (bookingId, frequency, occurrences) =>
        change('request_booking_series', {
          p_booking_id: bookingId,
          p_frequency: frequency,
          p_occurrences: occurrences,
        }),
      listMySeries,
      canRepeat: (bookingId) => rpc('booking_can_repeat', { p_booking_id: bookingId }),
      stopSeries,
    },
    pro: {
      respondSeries: (id, accept) =>
        change('pro_respond_series', { p_series_id: id, p_accept: accept }),
      listMySeries,
      stopSeries,
    },
  };
}
