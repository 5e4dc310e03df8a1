import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const ServiceScreen = laterScreen('discovery', 'ServiceScreen');

export default function ServiceRoute() {
  return (
    <ServiceScreen {...useLocalSearchParams<{ id: string; mode?: string; need?: string }>()} />
  );
}
