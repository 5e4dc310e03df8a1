import { Notice } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { RescheduleBox } from '../list/RescheduleBox';
import { useBookingDetail } from './BookingDetailContext';

/** Another time that one of the two has proposed. */
export function OtherTimes() {
  const { tx, when } = useProLang();
  const { booking, status, busy, act } = useBookingDetail();
  const { proposed_start: proposed } = booking;
  return (
    <>
      {proposed && (status === 'pending' || status === 'accepted') && (
        <Notice text={tx.proposedWaiting(when(proposed))} />
      )}
      <RescheduleBox quiet b={booking} s={status} busy={busy} act={act} />
    </>
  );
}
