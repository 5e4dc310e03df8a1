import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function NotificationsRoute() {
  return <ScreenInProgress name="Notifications" />;
}
