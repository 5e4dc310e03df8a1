import { ProArrivalQr } from '@/pro/shell';

export { ErrorBoundary } from 'expo-router';

export default function ProArrivalQrRoute() {
  return <ProArrivalQr />;
}
