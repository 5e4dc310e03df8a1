import { Home } from '@/client/discovery/explore/Home';
import { laterScreen } from '@/screens/laterScreen';

const ProfessionalScreen = laterScreen('discovery', 'ProfessionalScreen');

export default function HomeRoute() {
  return <Home professional={(id) => <ProfessionalScreen id={id} />} />;
}
