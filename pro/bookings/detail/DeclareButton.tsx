import { api } from '@/core/api/backend';
import { Button, confirm } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';

/** The professional's word that the client has paid. */
export function DeclareButton({ amountCents }: { amountCents: number }) {
  const { tx, money } = useProLang();
  const { booking, mainStyle, busy, act } = useBookingDetail();
  const title = tx.declare(money(amountCents));
  const declare = async () => {
    if (await confirm(title, tx.declareWarning, { ok: title, cancel: tx.cancelBtn })) {
      await act('declare', () => api.pro.declareCashReceived(booking.id));
    }
  };
  return (
    <Button
      variant={mainStyle}
      icon="cash-outline"
      title={title}
      loading={busy === 'declare'}
      onPress={() => void declare()}
    />
  );
}
