import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const ClientRecordScreen = laterScreen('salonSpace', 'ClientRecordScreen');

export default function ClientRecordRoute() {
  const { id = '' } = useParameters<{ id?: string }>();
  // Anew for each client: nothing typed for one may reach another's record.
  return <ClientRecordScreen key={id} id={id} />;
}
