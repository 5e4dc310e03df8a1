import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProQrLinksRoute() {
  return <ScreenInProgress name="ProQrLinks" />;
}
