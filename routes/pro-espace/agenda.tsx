import { ProAgendaPage } from '@/pro/shell';

export { ErrorBoundary } from 'expo-router';

export default function ProAgendaPageRoute() {
  return <ProAgendaPage />;
}
