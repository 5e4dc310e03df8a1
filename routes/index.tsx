import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function LaunchRoute() {
  return <ScreenInProgress name="Kavo" />;
}
