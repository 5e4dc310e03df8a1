import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const ProfessionalScreen = laterScreen('discovery', 'ProfessionalScreen');

export default function ProfessionalRoute() {
  const parameters = useLocalSearchParams<{ id: string; mode?: string; categoryId?: string }>();
  // Keyed: a choice made on one professional's page means nothing on another's.
  return <ProfessionalScreen key={parameters.id} {...parameters} />;
}
