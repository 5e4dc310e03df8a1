import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const SettingsScreen = laterScreen('account', 'SettingsScreen');

export default function SettingsRoute() {
  const { pro } = useParameters<{ pro?: string }>();
  return <SettingsScreen forPro={pro === '1'} />;
}
