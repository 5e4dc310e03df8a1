import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function UrgentScreenRoute() {
  return <ScreenInProgress title="urgent.title" />;
}
