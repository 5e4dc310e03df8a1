import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export { ErrorBoundary } from 'expo-router';

export default function CardLinkRoute() {
  return <ScreenInProgress name="CardLink" />;
}
