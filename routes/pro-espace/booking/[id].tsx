import { ProBooking } from '@/pro/shell';
import { useParameters } from '@/shell/root/useParameters';

export default function ProBookingRoute() {
  const { id } = useParameters<{ id: string }>();
  return <ProBooking id={id} />;
}
