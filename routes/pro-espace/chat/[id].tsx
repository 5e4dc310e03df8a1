import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const BookingChat = laterScreen('messaging', 'BookingChat');

export default function ProChatRoute() {
  const { id } = useParameters<{ id: string }>();
  return <BookingChat key={id} id={id} role="professional" />;
}
