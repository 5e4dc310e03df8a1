import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const SettingsScreen = laterScreen('account', 'SettingsScreen');

export default function SettingsRoute() {
  const { pro } = useLocalSearchParams<{ pro?: string }>();
  return <SettingsScreen forPro={pro === '1'} />;
}
