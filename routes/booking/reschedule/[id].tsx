import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function RescheduleBookingRoute() {
  return <ScreenInProgress name="RescheduleBooking" />;
}
