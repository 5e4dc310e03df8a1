import { useLocalSearchParams } from 'expo-router';

import type { BookingDetailScreenProps } from '@/client/booking/detail/BookingDetailScreen';
import { laterScreen } from '@/screens/laterScreen';

const BookingDetailScreen = laterScreen('booking', 'BookingDetailScreen');

export default function BookingDetailRoute() {
  const parameters = useLocalSearchParams() as unknown as BookingDetailScreenProps;
  // Keyed: what was written about one booking means nothing on another's page.
  return <BookingDetailScreen key={parameters.id} {...parameters} />;
}
