import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProArrivalQrRoute() {
  return <ScreenInProgress name="ProArrivalQr" />;
}
