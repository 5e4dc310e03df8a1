import { useLocalSearchParams } from 'expo-router';

import type { UrgentScreenProps } from '@/client/urgent/UrgentScreen';
import { laterScreen } from '@/screens/laterScreen';

const UrgentScreen = laterScreen('urgent', 'UrgentScreen');

export default function UrgentRoute() {
  const { categoryId, requestId } = useLocalSearchParams() as UrgentScreenProps;
  return <UrgentScreen key={requestId} categoryId={categoryId} requestId={requestId} />;
}
