import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const SentScreen = laterScreen('booking', 'SentScreen');

export default function BookingSentRoute() {
  return <SentScreen {...useParameters<{ id: string }>()} />;
}
