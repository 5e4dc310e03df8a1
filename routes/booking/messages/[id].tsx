import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function BookingMessagesRoute() {
  return <ScreenInProgress title="chat.title" />;
}
