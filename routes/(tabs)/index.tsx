import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function HomeRoute() {
  return <ScreenInProgress name="Home" />;
}
