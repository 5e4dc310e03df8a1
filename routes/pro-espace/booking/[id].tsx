import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProBookingRoute() {
  return <ScreenInProgress name="ProBooking" />;
}
