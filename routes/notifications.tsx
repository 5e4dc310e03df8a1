import { laterScreen } from '@/screens/laterScreen';

const NotificationsScreen = laterScreen('account', 'NotificationsScreen');

export default function NotificationsScreenRoute() {
  return <NotificationsScreen />;
}
