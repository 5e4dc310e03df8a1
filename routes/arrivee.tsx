import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ArriveeRoute() {
  return <ScreenInProgress title="arrival.arrive" />;
}
