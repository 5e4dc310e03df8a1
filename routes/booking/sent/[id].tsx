import { useLocalSearchParams } from 'expo-router';

import { SentScreen } from '@/client/sent/SentScreen';

export default function BookingSentRoute() {
  return <SentScreen {...useLocalSearchParams<{ id: string }>()} />;
}
