import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const RescheduleScreen = laterScreen('booking', 'RescheduleScreen');

export default function RescheduleBookingRoute() {
  const { id } = useParameters<{ id: string }>();
  // Keyed: a time chosen for one booking means nothing for another.
  return <RescheduleScreen key={id} id={id} />;
}
