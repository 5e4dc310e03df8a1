import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const BookingHelpScreen = laterScreen('booking', 'BookingHelpScreen');

export default function BookingHelpRoute() {
  const { id, ref, report } = useParameters<{ id: string; ref?: string; report?: string }>();
  return <BookingHelpScreen id={id} reference={ref} canReport={report !== '0'} />;
}
