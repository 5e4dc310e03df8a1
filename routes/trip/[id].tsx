import { ProTrip } from '@/pro/shell';
import { useParameters } from '@/shell/root/useParameters';

export default function ProTripRoute() {
  const { id } = useParameters<{ id: string }>();
  return <ProTrip key={id} id={id} />;
}
