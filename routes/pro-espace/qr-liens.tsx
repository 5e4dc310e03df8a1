import { ProQrLinks } from '@/pro/shell';

export { ErrorBoundary } from 'expo-router';

export default function ProQrLinksRoute() {
  return <ProQrLinks />;
}
