import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const TrackArrivalScreen = laterScreen('trip', 'TrackArrivalScreen');

export default function TrackArrivalRoute() {
  const { id } = useLocalSearchParams<{ id: string }>();
  return <TrackArrivalScreen key={id} id={id} />;
}
