import { ProAgendaPage } from '@/pro/shell';

export default function ProAgendaPageRoute() {
  return <ProAgendaPage />;
}
