import type { NewBookingParams } from '@/market/bookings/NewBookingParams';
import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const NewBookingScreen = laterScreen('booking', 'NewBookingScreen');

export default function NewBookingRoute() {
  return <NewBookingScreen {...useParameters<Partial<NewBookingParams>>()} />;
}
