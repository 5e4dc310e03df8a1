import { useQuery } from '@tanstack/react-query';

import { bookingQueries } from '@/client/booking/bookingQueries';
import type { Booking } from '@/core/api/records';
import type { BookingStatus } from '@/core/domain/types';

const statusesWithExtras: readonly BookingStatus[] = ['in_progress', 'completed', 'disputed'];

/** The price supplements of a booking. While the work goes on, one may come at any moment. */
export const useBookingExtras = (booking: Pick<Booking, 'id' | 'status'> | undefined) =>
  useQuery({
    ...bookingQueries.extras(booking?.id ?? ''),
    enabled: booking !== undefined && statusesWithExtras.includes(booking.status),
    refetchInterval: booking?.status === 'in_progress' && 10_000,
  });
