import type { UrgentScreenProps } from '@/client/urgent/UrgentScreen';
import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const UrgentScreen = laterScreen('urgent', 'UrgentScreen');

export default function UrgentRoute() {
  const { categoryId, requestId } = useParameters<UrgentScreenProps>();
  return <UrgentScreen key={requestId} categoryId={categoryId} requestId={requestId} />;
}
