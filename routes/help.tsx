import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function HelpRoute() {
  return <ScreenInProgress title="help.title" />;
}
