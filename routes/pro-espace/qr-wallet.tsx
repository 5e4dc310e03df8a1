import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProWalletQrRoute() {
  return <ScreenInProgress name="ProWalletQr" />;
}
