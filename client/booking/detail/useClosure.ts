import { useQuery } from '@tanstack/react-query';

import { bookingQueries } from '@/client/booking/bookingQueries';
import { isSupabaseConfigured } from '@/core/api/backend';
import type { Booking, BookingClosure } from '@/core/api/records';
import { blocksSlot } from '@/core/domain/bookingStatus';

import { pollWhileVisible } from './pollWhileVisible';

/** What the server asks and allows around the appointment's time. The demo knows none of it. */
export function useClosure(
  booking: Booking | undefined,
  isVisible: boolean,
): BookingClosure | undefined {
  const isUnderWay = booking !== undefined && blocksSlot(booking.status);
  const { data } = useQuery({
    ...bookingQueries.closure(booking?.id ?? ''),
    enabled: isSupabaseConfigured && (isUnderWay || booking?.status === 'completed'),
    refetchInterval: pollWhileVisible(isVisible, isUnderWay && 60_000),
  });
  return data;
}
