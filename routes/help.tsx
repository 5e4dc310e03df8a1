import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const HelpScreen = laterScreen('help', 'HelpScreen');

export default function HelpRoute() {
  return <HelpScreen reference={useParameters<{ ref?: string }>().ref} />;
}
