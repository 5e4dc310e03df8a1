import { useLocalSearchParams } from 'expo-router';

import type { ArrivalScreenProps } from '@/client/arrival/ArrivalScreen';
import { laterScreen } from '@/screens/laterScreen';

const ArrivalScreen = laterScreen('arrival', 'ArrivalScreen');

export default function ArrivalRoute() {
  const { slug, token } = useLocalSearchParams() as ArrivalScreenProps;
  return <ArrivalScreen slug={slug} token={token} />;
}
