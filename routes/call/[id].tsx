import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function CallScreenRoute() {
  return <ScreenInProgress title="call.title" />;
}
