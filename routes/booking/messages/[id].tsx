import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const BookingChat = laterScreen('messaging', 'BookingChat');

export default function BookingMessagesRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  // Keyed: what was written in one chat has no place in another.
  return <BookingChat key={id} id={id} role="customer" />;
}
