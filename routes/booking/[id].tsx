import type { BookingDetailScreenProps } from '@/client/booking/detail/BookingDetailScreen';
import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const BookingDetailScreen = laterScreen('booking', 'BookingDetailScreen');

export default function BookingDetailRoute() {
  const parameters = useParameters<BookingDetailScreenProps>();
  // Keyed: what was written about one booking means nothing on another's page.
  return <BookingDetailScreen key={parameters.id} {...parameters} />;
}
