import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProAgendaPageRoute() {
  return <ScreenInProgress name="ProAgendaPage" />;
}
