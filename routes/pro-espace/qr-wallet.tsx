import { ProWalletQr } from '@/pro/shell';

export { ErrorBoundary } from 'expo-router';

export default function ProWalletQrRoute() {
  return <ProWalletQr />;
}
