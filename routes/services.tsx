import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const AllServicesScreen = laterScreen('discovery', 'AllServicesScreen');

export default function AllServicesRoute() {
  return <AllServicesScreen {...useLocalSearchParams<{ mode?: string }>()} />;
}
