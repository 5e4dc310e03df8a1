import type { ProBookingView } from '@/core/api/records';
import { settlementTone } from '@/core/domain/bookingStatus';
import { AmountRow, bookingLoyalty, loyaltyLine, loyaltyText, Panel, usePro } from '@/pro/kit';
import { ltr } from '@/shell/theme';
import { Badge, Button, T } from '@/shell/ui';

export interface PaidBookingProps {
  booking: ProBookingView;
  /** Of the service. */
  name: string;
  /** From the time when there was one. */
  showsCommission: boolean;
  openReceipt: () => void;
}

export function PaidBooking({ booking, name, showsCommission, openReceipt }: PaidBookingProps) {
  const { tx, locale, money, dateTime } = usePro();
  const texts = tx.earnings;
  const { payment, reference, scheduled_start } = booking;
  if (!payment) return null;
  const reward = bookingLoyalty(booking);
  return (
    <Panel>
      <T variant="bodyStrong">{name}</T>
      <Badge label={texts.settlement[payment.status]} tone={settlementTone[payment.status]} />
      <T variant="small" color="textMuted">
        {`${ltr(reference)} · ${ltr(dateTime(scheduled_start))}`}
      </T>
      {reward && (
        <T variant="small" color="textMuted">
          {loyaltyLine(reward, money, loyaltyText(locale))}
        </T>
      )}
      <AmountRow label={texts.clientPays} value={money(payment.amount_cents)} />
      {showsCommission && payment.commission_due_cents !== 0 && (
        <AmountRow label={texts.commission} value={money(payment.commission_due_cents)} />
      )}
      <AmountRow strong label={texts.youGet} value={money(payment.professional_payout_cents)} />
      <Button
        variant="ghost"
        icon="receipt-outline"
        title={texts.receipt}
        accessibilityLabel={`${texts.receipt}, ${name}, ${reference}`}
        onPress={openReceipt}
      />
    </Panel>
  );
}
