import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function NotificationsRoute() {
  return <ScreenInProgress title="notifications.title" />;
}
