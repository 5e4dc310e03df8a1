import { useLocalSearchParams } from 'expo-router';

import { RescheduleScreen } from '@/client/reschedule/RescheduleScreen';

export default function RescheduleBookingRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  // Keyed: a time chosen for one booking means nothing for another.
  return <RescheduleScreen key={id} id={id} />;
}
