import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const BookingChat = laterScreen('messaging', 'BookingChat');

export default function BookingMessagesRoute() {
  const { id } = useParameters<{ id: string }>();
  // Keyed: what was written in one chat has no place in another.
  return <BookingChat key={id} id={id} role="customer" />;
}
