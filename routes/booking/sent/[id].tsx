import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function BookingSentRoute() {
  return <ScreenInProgress name="BookingSent" />;
}
