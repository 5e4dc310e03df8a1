import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const ClientCardsScreen = laterScreen('cards', 'ClientCardsScreen');

export default function ClientCardsRoute() {
  const { ajoutee } = useParameters<{ ajoutee?: string }>();
  return <ClientCardsScreen added={ajoutee === '1'} />;
}
