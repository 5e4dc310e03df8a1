import { useState } from 'react';

import type { ProBookingView } from '@/core/api/records';
import { earningsLists, usePro, useProCatalog } from '@/pro/kit';
import { T } from '@/shell/ui';

import { PaidBooking } from './PaidBooking';
import { ReceiptSheet } from './ReceiptSheet';

export interface PaidBookingsProps {
  bookings: readonly ProBookingView[];
  /** How many to draw. */
  rows: number;
}

export function PaidBookings({ bookings, rows }: PaidBookingsProps) {
  const { tx } = usePro();
  const { serviceName } = useProCatalog();
  const [receiptId, setReceiptId] = useState<string | null>(null);
  const { done, legacy } = earningsLists(bookings);
  const printed = done.find(({ id }) => id === receiptId);

  if (done.length === 0) return <T color="textMuted">{tx.earnings.noneDone}</T>;
  return (
    <>
      {done.slice(0, rows).map((booking) => (
        <PaidBooking
          key={booking.id}
          booking={booking}
          name={serviceName(booking)}
          showsCommission={legacy}
          openReceipt={() => setReceiptId(booking.id)}
        />
      ))}
      {printed && (
        <ReceiptSheet
          booking={printed}
          name={serviceName(printed)}
          onClose={() => setReceiptId(null)}
        />
      )}
    </>
  );
}
