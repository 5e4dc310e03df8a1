import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function HelpRoute() {
  return <ScreenInProgress name="Help" />;
}
