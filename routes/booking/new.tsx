import { useLocalSearchParams } from 'expo-router';

import type { NewBookingParams } from '@/market/bookings/NewBookingParams';
import { laterScreen } from '@/screens/laterScreen';

const NewBookingScreen = laterScreen('booking', 'NewBookingScreen');

export default function NewBookingRoute() {
  return <NewBookingScreen {...useLocalSearchParams<Partial<NewBookingParams>>()} />;
}
