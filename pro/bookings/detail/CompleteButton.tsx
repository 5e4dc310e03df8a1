import { api } from '@/core/api/backend';
import { Button, confirm } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';

export function CompleteButton() {
  const { tx } = useProLang();
  const { booking, mainStyle, busy, act } = useBookingDetail();
  const complete = async () => {
    const buttons = { ok: tx.complete, cancel: tx.cancelBtn };
    if (await confirm(tx.completeAsk, undefined, buttons)) {
      await act('complete', () => api.pro.complete(booking.id));
    }
  };
  return (
    <Button
      variant={mainStyle}
      icon="checkmark-done"
      title={tx.complete}
      loading={busy === 'complete'}
      onPress={() => void complete()}
    />
  );
}
