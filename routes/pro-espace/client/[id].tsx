import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export { ErrorBoundary } from 'expo-router';

export default function ProClientRoute() {
  return <ScreenInProgress title="space.proTitle" />;
}
