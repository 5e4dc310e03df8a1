import { StyleSheet } from 'react-native';

import { useAuth } from '@/account/session';
import type { ProBookingView } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { shareText } from '@/platform/shareText';
import { Panel, Sheet, useDossier, usePro } from '@/pro/kit';
import { Button, Gap, Row, T, WordmarkText } from '@/shell/ui';

import { receiptOf } from './receiptOf';

export interface ReceiptSheetProps {
  booking: ProBookingView;
  /** Of the service, as it is to be printed. */
  name: string;
  onClose: () => void;
}

/** Proof of payment, for the professional to send to the client. */
export function ReceiptSheet({ booking, name, onClose }: ReceiptSheetProps) {
  const pro = usePro();
  const { tx } = pro;
  const { t } = useI18n();
  const { profile } = useAuth();
  const { data: dossier } = useDossier();
  if (!booking.payment) return null;

  const ownName = [profile?.first_name, profile?.last_name].join(' ').trim();
  const receipt = receiptOf(
    booking,
    booking.payment.amount_cents,
    { professional: dossier?.professional.display_name || ownName, service: name },
    pro,
    t,
  );
  const [totalLabel, total] = receipt.total;

  return (
    <Sheet
      visible
      title={receipt.title}
      closeLabel={tx.common.close}
      onClose={onClose}
      maxHeight="92%"
      footer={
        <>
          <Button
            icon="share-outline"
            title={tx.earnings.share}
            onPress={() => shareText(receipt.text)}
          />
          <Gap />
          <Button variant="secondary" title={tx.common.close} onPress={onClose} />
        </>
      }
    >
      <WordmarkText style={styles.wordmark} />
      <Gap />
      <Panel>
        {[...receipt.facts, ...receipt.amounts].map(([label, value]) => (
          <Row key={label} label={label} value={value} />
        ))}
        <Row strong label={totalLabel} value={total} />
        <T variant="small" color="textMuted">
          {tx.earnings.receiptMethod}
        </T>
        <T variant="small" color="textMuted">
          {tx.earnings.receiptNote}
        </T>
      </Panel>
    </Sheet>
  );
}

// Latin letters, at the start of an Arabic page too.
const styles = StyleSheet.create({ wordmark: { alignSelf: 'flex-start' } });
