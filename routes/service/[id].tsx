import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ServiceScreenRoute() {
  return <ScreenInProgress name="ServiceScreen" />;
}
