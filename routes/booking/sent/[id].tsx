import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const SentScreen = laterScreen('booking', 'SentScreen');

export default function BookingSentRoute() {
  return <SentScreen {...useLocalSearchParams<{ id: string }>()} />;
}
