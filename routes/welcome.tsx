import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function WelcomeRoute() {
  return <ScreenInProgress name="Welcome" />;
}
