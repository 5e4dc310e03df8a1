import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const RescheduleScreen = laterScreen('booking', 'RescheduleScreen');

export default function RescheduleBookingRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  // Keyed: a time chosen for one booking means nothing for another.
  return <RescheduleScreen key={id} id={id} />;
}
