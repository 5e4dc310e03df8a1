import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function NewBookingRoute() {
  return <ScreenInProgress name="NewBooking" />;
}
