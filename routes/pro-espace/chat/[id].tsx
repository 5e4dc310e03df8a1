import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export { ErrorBoundary } from 'expo-router';

export default function ProChatRoute() {
  return <ScreenInProgress name="ProChat" />;
}
