import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ArriveeRoute() {
  return <ScreenInProgress name="Arrivee" />;
}
