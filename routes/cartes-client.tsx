import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const ClientCardsScreen = laterScreen('cards', 'ClientCardsScreen');

export default function ClientCardsRoute() {
  const { ajoutee } = useLocalSearchParams();
  return <ClientCardsScreen added={ajoutee === '1'} />;
}
