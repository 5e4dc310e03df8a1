import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const BookingHelpScreen = laterScreen('booking', 'BookingHelpScreen');

export default function BookingHelpRoute() {
  const { id, ref, report } = useLocalSearchParams<{ id: string; ref?: string; report?: string }>();
  return <BookingHelpScreen id={id} reference={ref} canReport={report !== '0'} />;
}
