import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const HelpScreen = laterScreen('help', 'HelpScreen');

export default function HelpRoute() {
  return <HelpScreen reference={useLocalSearchParams<{ ref?: string }>().ref} />;
}
