import { bookingPaymentPresentation } from '@/core/domain/bookingStatus';
import { loyaltyLine, loyaltyText } from '@/pro/kit';
import { T } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';
import { DetailCard } from './DetailCard';
import { KV } from './KV';

/** What the client pays, and what is left of it. */
export function MoneyCard() {
  const { tx, locale, money } = useProLang();
  const { booking, status, reward } = useBookingDetail();
  // Nobody pays for what came to nothing. The payment may not know it: an expiry is written down
  // late, and the cancelled dates of a stopped series never.
  const isVoid =
    booking.payment?.status === 'void' ||
    bookingPaymentPresentation(booking, status).notice === 'booking.nothingToPay';
  const payment = isVoid ? null : booking.payment;
  if (!payment && !reward) return null;
  return (
    <DetailCard>
      {reward && <T variant="bodyStrong">{loyaltyLine(reward, money, loyaltyText(locale))}</T>}
      {payment && (
        <>
          <KV strong label={tx.clientPays} value={money(payment.amount_cents)} />
          {payment.commission_due_cents !== 0 && (
            <KV label={tx.commission} value={`− ${money(payment.commission_due_cents)}`} />
          )}
          <KV label={tx.youGet} value={money(payment.professional_payout_cents)} />
        </>
      )}
    </DetailCard>
  );
}
