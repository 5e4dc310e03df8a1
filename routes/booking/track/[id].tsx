import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const TrackArrivalScreen = laterScreen('trip', 'TrackArrivalScreen');

export default function TrackArrivalRoute() {
  const { id } = useParameters<{ id: string }>();
  return <TrackArrivalScreen key={id} id={id} />;
}
