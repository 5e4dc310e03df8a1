import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function AllServicesRoute() {
  return <ScreenInProgress name="AllServices" />;
}
