import { Notice } from '@/shell/ui';

import { useProLang } from '../actions/useProLang';
import { useBookingDetail } from './BookingDetailContext';

/** The prices on offer while a request waits for its answer. */
export function Offers() {
  const { tx, money } = useProLang();
  const { booking, status } = useBookingDetail();
  if (status !== 'pending') return null;
  const {
    subtotal_cents,
    listed_subtotal_cents: listed,
    counter_subtotal_cents: counter,
  } = booking;
  return (
    <>
      {listed != null && (
        <Notice
          tone="warning"
          icon="pricetag-outline"
          text={`${tx.offerTitle} · ${tx.offerLine(money(subtotal_cents), money(listed))}`}
        />
      )}
      {counter != null && <Notice text={tx.counterWaiting(money(counter))} />}
    </>
  );
}
