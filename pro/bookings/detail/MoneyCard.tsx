import { T } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { loyaltyLine } from '../extras/loyaltyReward';
import { loyaltyText } from '../extras/loyaltyText';
import { useBookingDetail } from './BookingDetailContext';
import { DetailCard } from './DetailCard';
import { KV } from './KV';

/** What the client pays, and what is left of it. */
export function MoneyCard() {
  const { tx, locale, money } = useProLang();
  const { booking, status, reward } = useBookingDetail();
  // Nobody pays for what came to nothing. The backend takes its time to write an expiry down.
  const isVoid = status === 'expired' || booking.payment?.status === 'void';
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
