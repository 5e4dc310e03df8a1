import { router } from 'expo-router';

import { Button, type ButtonVariant } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';

/** To the trip to the client, which begins there. */
export function TripButton({ variant }: { variant: ButtonVariant }) {
  const { tx } = useProLang();
  const { id } = useBookingDetail().booking;
  return (
    <Button
      variant={variant}
      icon="navigate-outline"
      title={tx.onTheWay}
      onPress={() => router.push({ pathname: '/trip/[id]', params: { id } })}
    />
  );
}
