import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function BookingDetailRoute() {
  return <ScreenInProgress name="BookingDetail" />;
}
