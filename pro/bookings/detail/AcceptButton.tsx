import { api } from '@/core/api/backend';
import { Button } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';

export function AcceptButton() {
  const { tx } = useProLang();
  const { booking, main, mainStyle, busy, act } = useBookingDetail();
  if (main !== 'accept') return null;
  return (
    <Button
      variant={mainStyle}
      icon="checkmark"
      title={tx.accept}
      loading={busy === 'accept'}
      onPress={() => void act('accept', () => api.pro.respond(booking.id, true))}
    />
  );
}
