import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export { ErrorBoundary } from 'expo-router';

export default function ProQrLinksRoute() {
  return <ScreenInProgress title="space.proTitle" />;
}
