import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const ProfessionalScreen = laterScreen('discovery', 'ProfessionalScreen');

export default function ProfessionalRoute() {
  const parameters = useParameters<{ id: string; mode?: string; categoryId?: string }>();
  // Keyed: a choice made on one professional's page means nothing on another's.
  return <ProfessionalScreen key={parameters.id} {...parameters} />;
}
