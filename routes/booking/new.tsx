import { useLocalSearchParams } from 'expo-router';

import type { NewBookingParams } from '@/client/bookings/NewBookingParams';
import { NewBookingScreen } from '@/client/request/NewBookingScreen';

export default function NewBookingRoute() {
  return <NewBookingScreen {...useLocalSearchParams<Partial<NewBookingParams>>()} />;
}
