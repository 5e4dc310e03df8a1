import { api } from '@/core/api/backend';
import { Button, type ButtonVariant } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';

export function StartButton({ variant }: { variant: ButtonVariant }) {
  const { tx } = useProLang();
  const { booking, busy, act } = useBookingDetail();
  return (
    <Button
      variant={variant}
      icon="play"
      title={tx.start}
      loading={busy === 'start'}
      onPress={() => void act('start', () => api.pro.start(booking.id))}
    />
  );
}
