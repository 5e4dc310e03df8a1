import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const ServiceScreen = laterScreen('discovery', 'ServiceScreen');

export default function ServiceRoute() {
  return <ServiceScreen {...useParameters<{ id: string; mode?: string; need?: string }>()} />;
}
