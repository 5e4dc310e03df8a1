import { useLocalSearchParams } from 'expo-router';

import type { NewBookingParams } from '@/client/bookings/NewBookingParams';
import { laterScreen } from '@/screens/laterScreen';

const NewBookingScreen = laterScreen('NewBookingScreen');

export default function NewBookingRoute() {
  return <NewBookingScreen {...useLocalSearchParams<Partial<NewBookingParams>>()} />;
}
