import { useRules } from '@/market/settings/useSettings';
import type { Booking, ProfessionalWithOffers } from '@/core/api/records';
import { canCustomerReschedule } from '@/core/domain/bookingRules';
import type { QueryState } from '@/shell/ui';

import { MoveForm } from './MoveForm';
import { MoveRefused } from './MoveRefused';
import { useMoveBooking } from './useMoveBooking';

export interface MoveBookingProps {
  booking: Booking;
  /** Null once the professional is no longer there. */
  page: ProfessionalWithOffers | null;
  /** Of the two reads behind it, the one that failed last. */
  read: QueryState<unknown>;
}

export function MoveBooking({ booking, page, read }: MoveBookingProps) {
  const rules = useRules();
  const move = useMoveBooking(booking);
  const permission = canCustomerReschedule(booking, rules);
  const offer = page?.offers.find((row) => row.service_id === booking.service_id);

  // A booking just moved may not be moved again; the form stays until the next screen is there.
  if (!offer || (!permission.allowed && !move.isDone)) {
    return <MoveRefused booking={booking} permission={permission} />;
  }
  return (
    <MoveForm
      booking={booking}
      offerId={offer.id}
      asksProfessional={
        booking.status === 'accepted' && page?.professional.reschedule_auto === false
      }
      move={move}
      read={read}
    />
  );
}
