import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProSpaceRoute() {
  return <ScreenInProgress name="ProSpace" />;
}
