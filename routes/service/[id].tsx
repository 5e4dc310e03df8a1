import { useLocalSearchParams } from 'expo-router';

import { ServiceScreen } from '@/client/service/ServiceScreen';

export default function ServiceRoute() {
  return (
    <ServiceScreen {...useLocalSearchParams<{ id: string; mode?: string; need?: string }>()} />
  );
}
