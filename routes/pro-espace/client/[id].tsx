import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProClientRoute() {
  return <ScreenInProgress name="ProClient" />;
}
