import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function BookingMessagesRoute() {
  return <ScreenInProgress name="BookingMessages" />;
}
