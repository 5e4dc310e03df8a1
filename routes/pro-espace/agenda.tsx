import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export { ErrorBoundary } from 'expo-router';

export default function ProAgendaPageRoute() {
  return <ScreenInProgress name="ProAgendaPage" />;
}
