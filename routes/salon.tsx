import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const SalonScreen = laterScreen('salonSpace', 'SalonScreen');

export default function SalonRoute() {
  const { code } = useParameters<{ code?: string }>();
  return <SalonScreen code={code} />;
}
