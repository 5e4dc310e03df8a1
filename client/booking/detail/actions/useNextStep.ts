import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import {
  clientBookingActions,
  type ClientBookingActions,
} from '@/client/booking/detail/clientBookingActions';
import { useRules } from '@/market/settings/useSettings';
import { canReview } from '@/core/domain/bookingRules';

/** Whether the client is to review the booking, to book again, or both. */
export function useNextStep(): ClientBookingActions {
  const rules = useRules();
  const { booking, review, status, now } = useBookingDetail();
  return clientBookingActions(status, canReview(booking, review !== null, rules, now));
}
