import { useLocalSearchParams } from 'expo-router';

import { AllServicesScreen } from '@/client/allServices/AllServicesScreen';

export default function AllServicesRoute() {
  return <AllServicesScreen {...useLocalSearchParams<{ mode?: string }>()} />;
}
