import type { ProBookingView } from '@/core/api/records';
import { Notice } from '@/shell/ui';

import { useProLang } from '../useProLang';

export interface PriceOffersProps {
  booking: Pick<
    ProBookingView,
    'subtotal_cents' | 'listed_subtotal_cents' | 'counter_subtotal_cents'
  >;
}

/** The prices on offer while a request waits for its answer: the client's, and the one proposed back. */
export function PriceOffers({ booking }: PriceOffersProps) {
  const { tx, money } = useProLang();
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
