import { ProWalletQr } from '@/pro/shell';

export default function ProWalletQrRoute() {
  return <ProWalletQr />;
}
