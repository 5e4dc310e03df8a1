import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function BookingsRoute() {
  return <ScreenInProgress name="Bookings" />;
}
