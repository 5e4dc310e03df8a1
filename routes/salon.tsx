import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function SalonRoute() {
  return <ScreenInProgress name="Salon" />;
}
