import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ClientCardsRoute() {
  return <ScreenInProgress name="ClientCards" />;
}
