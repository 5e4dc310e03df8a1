import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const AllServicesScreen = laterScreen('discovery', 'AllServicesScreen');

export default function AllServicesRoute() {
  return <AllServicesScreen {...useParameters<{ mode?: string }>()} />;
}
